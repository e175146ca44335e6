import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {failure, type ApiRequest, type ApiResponse} from './api';
import {type Marketplace} from './marketplace';

const apiPath = /^\/v(?:17|18|19|20|21)(?=\/)/;

/** Serves the marketplace's calls on `port`; `servePage` answers everything else. */
export function serveMarketplace(
  marketplace: Marketplace,
  port: number,
  servePage: (request: IncomingMessage, response: ServerResponse) => void,
): Promise<Server> {
  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://sandbox');
    if (!apiPath.test(url.pathname) && !url.pathname.startsWith('/sandbox/')) {
      servePage(request, response);
      return;
    }
    const answer = await marketplace
      .handle(await readRequest(request, url))
      .catch((error: Error) => failure(500, error.message));
    send(response, answer);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}

async function readRequest(request: IncomingMessage, url: URL): Promise<ApiRequest> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return {
    method: request.method ?? 'GET',
    path: url.pathname.replace(apiPath, ''),
    query: Object.fromEntries(url.searchParams),
    headers: request.headers as Record<string, string>,
    text: Buffer.concat(chunks).toString(),
  };
}

function send(response: ServerResponse, {status, headers, body}: ApiResponse) {
  const isRaw = body === undefined || typeof body === 'string' || Buffer.isBuffer(body);
  response.writeHead(status, isRaw ? headers : {'content-type': 'application/json', ...headers});
  response.end(isRaw ? body : JSON.stringify(body));
}
