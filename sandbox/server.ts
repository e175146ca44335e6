import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {isApiPath, readAddress, type ApiRequest, type ApiResponse} from './api';
import {type Marketplace} from './marketplace';

/** Serves the marketplace's calls on `port`; `servePage` answers everything else. */
export function serveMarketplace(
  marketplace: Pick<Marketplace, 'handle'>,
  port: number,
  servePage: (request: IncomingMessage, response: ServerResponse) => void,
): Promise<Server> {
  const server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', `http://${request.headers.host}`);
    if (!isApiPath(url.pathname)) return servePage(request, response);
    const answer = await marketplace.handle(await readRequest(request, url));
    if (answer.status === 0) request.socket.destroy();
    else send(response, answer);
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
    ...readAddress(url),
    method: request.method ?? 'GET',
    headers: request.headers as ApiRequest['headers'],
    text: Buffer.concat(chunks).toString(),
  };
}

function send(response: ServerResponse, {status, type, body}: ApiResponse) {
  response.writeHead(status, {'content-type': type ?? 'application/json'});
  response.end(type ? body : body && JSON.stringify(body));
}
