import {request as httpRequest, type IncomingMessage, type ServerResponse} from 'node:http';
import {connect} from 'node:net';
import {type Duplex} from 'node:stream';
import {type Bundler} from './bundler';
import {withBuildValues} from '../../sandbox/page';

/** Hands pages, bundles and the sockets of hot reload on to the bundler. */
export function proxyTo(bundler: Bundler) {
  return {
    async request(request: IncomingMessage, response: ServerResponse) {
      const fail = (error: Error) => {
        response.writeHead(502).end(`The bundler does not answer: ${error.message}`);
      };
      try {
        const port = await bundler.port();
        const inner = httpRequest(
          {
            port,
            method: request.method,
            // Under this name the bundler has only the page's template, without the app.
            path: request.url?.replace(/^\/index\.html/, '/'),
            headers: innerHeaders(request, port),
          },
          reply => {
            if (reply.headers['content-type']?.startsWith('text/html')) {
              sendPage(reply, request, response);
            } else {
              response.writeHead(reply.statusCode ?? 502, reply.headers);
              reply.pipe(response);
            }
          },
        );
        inner.on('error', fail);
        request.pipe(inner);
      } catch (error) {
        fail(error as Error);
      }
    },

    async upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      const port = await bundler.port();
      const inner = connect(port, 'localhost', () => {
        const headers = Object.entries(innerHeaders(request, port));
        inner.write(
          `GET ${request.url} HTTP/1.1\r\n` +
            headers.map(([name, value]) => `${name}: ${value}\r\n`).join('') +
            '\r\n',
        );
        inner.write(head);
        inner.pipe(socket).pipe(inner);
      });
      inner.on('error', () => socket.destroy());
      socket.on('error', () => inner.destroy());
    },
  };
}

/** The bundler refuses requests that come from another origin than its own. */
function innerHeaders({headers}: IncomingMessage, port: number) {
  const origin = headers.origin && {origin: `http://localhost:${port}`};
  return {...headers, host: `localhost:${port}`, ...origin, 'accept-encoding': 'identity'};
}

async function sendPage(
  reply: IncomingMessage,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const chunks: Buffer[] = [];
  for await (const chunk of reply) chunks.push(chunk);
  const page = Buffer.concat(chunks).toString();
  response.writeHead(reply.statusCode ?? 200, {'content-type': 'text/html'});
  response.end(withBuildValues(page, `http://${request.headers.host}`));
}
