import {createServer, type IncomingMessage, type Server, type ServerResponse} from 'node:http';
import {isApiPath, readAddress, type ApiRequest, type ApiResponse} from './api';
import {type Marketplace} from './marketplace';

export type Answer = (request: IncomingMessage, response: ServerResponse) => void;

/**
 * Serves the marketplace's calls on `port` and the web dashboard on the next one; `servePage`
 * answers everything else that is asked on `port`. The first of the servers is the app's.
 */
export async function serveMarketplace(
  marketplace: Pick<Marketplace, 'handle'>,
  port: number,
  servePage: Answer,
): Promise<[app: Server, dashboard: Server]> {
  async function answer(request: IncomingMessage, response: ServerResponse, url: URL) {
    // A page that is left in the middle of its call waits for no answer.
    const call = await readRequest(request, url).catch(() => undefined);
    if (!call) return;
    const reply = await marketplace.handle(call);
    if (reply.status === 0) breakOff(response);
    else send(response, reply);
  }

  const dashboard = await listen(port + 1, (request, response) => {
    const url = addressOf(request);
    url.pathname = `/dashboard${url.pathname}`;
    answer(request, response, url);
  });
  const app = await listen(port, (request, response) => {
    const url = addressOf(request);
    if (isApiPath(url.pathname)) answer(request, response, url);
    else servePage(request, response);
  });
  return [app, dashboard];
}

function listen(port: number, answer: Answer): Promise<Server> {
  const server = createServer(answer);
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}

const addressOf = ({url = '/', headers}: IncomingMessage) =>
  new URL(url, `http://${headers.host ?? 'localhost'}`);

async function readRequest(request: IncomingMessage, url: URL): Promise<ApiRequest> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  const bytes = Buffer.concat(chunks);
  return {
    ...readAddress(url),
    method: request.method ?? 'GET',
    headers: request.headers as ApiRequest['headers'],
    text: bytes.toString(),
    bytes,
  };
}

/** Browsers send a call again by themselves, a change too, unless an answer has begun. */
function breakOff(response: ServerResponse) {
  response.writeHead(200, {'access-control-allow-origin': '*', 'content-length': 1});
  response.flushHeaders();
  response.socket?.end();
}

function send(response: ServerResponse, {status, type, body}: ApiResponse) {
  response.writeHead(status, {
    'content-type': type ?? 'application/json',
    // The app draws the dashboard's vector pictures itself, so it has to read them.
    'access-control-allow-origin': '*',
  });
  response.end(type ? body : body && JSON.stringify(body));
}
