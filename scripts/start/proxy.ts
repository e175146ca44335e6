import {once} from 'node:events';
import {request as httpRequest, type IncomingMessage, type ServerResponse} from 'node:http';
import {connect} from 'node:net';
import {type Duplex} from 'node:stream';
import {text} from 'node:stream/consumers';
import {pipeline} from 'node:stream/promises';
import {type Bundler} from './bundler';
import {withBuildValues} from '../../sandbox/page';

/** Hands pages, bundles and the sockets of hot reload on to the bundler. */
export function proxyTo(bundler: Bundler) {
  async function forward(request: IncomingMessage, response: ServerResponse) {
    const port = await bundler.port();
    const inner = httpRequest({
      port,
      method: request.method,
      // Under this name the bundler has only the page's template, without the app.
      path: request.url?.replace(/^\/index\.html/, '/'),
      headers: innerHeaders(request, port),
    });
    request.pipe(inner);
    const [reply] = (await once(inner, 'response')) as [IncomingMessage];
    if (reply.headers['content-type']?.startsWith('text/html')) {
      response.writeHead(reply.statusCode ?? 200, {'content-type': 'text/html'});
      response.end(withBuildValues(await text(reply), `http://${request.headers.host}`));
    } else {
      response.writeHead(reply.statusCode ?? 200, reply.headers);
      await pipeline(reply, response);
    }
  }

  async function connectSocket(request: IncomingMessage, socket: Duplex, head: Buffer) {
    const port = await bundler.port();
    const inner = connect(port, 'localhost');
    const headers = Object.entries(innerHeaders(request, port));
    inner.write(`GET ${request.url} HTTP/1.1\r\n`);
    inner.write(headers.map(([name, value]) => `${name}: ${value}\r\n`).join('') + '\r\n');
    inner.write(head);
    await Promise.all([pipeline(inner, socket), pipeline(socket, inner)]);
  }

  return {
    request: (request: IncomingMessage, response: ServerResponse) =>
      forward(request, response).catch((error: Error) => {
        if (response.headersSent) response.destroy();
        else response.writeHead(502).end(`The bundler does not answer: ${error.message}`);
      }),
    upgrade: (request: IncomingMessage, socket: Duplex, head: Buffer) =>
      connectSocket(request, socket, head).catch(() => socket.destroy()),
  };
}

/** The bundler refuses requests that come from another origin than its own. */
function innerHeaders({headers}: IncomingMessage, port: number) {
  const origin = headers.origin && {origin: `http://localhost:${port}`};
  return {...headers, host: `localhost:${port}`, ...origin, 'accept-encoding': 'identity'};
}
