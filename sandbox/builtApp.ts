import {readdirSync, readFileSync, statSync} from 'node:fs';
import {extname, join} from 'node:path';
import {createMarketplace, type Marketplace} from './marketplace';
import {withBuildValues} from './page';
import {serveMarketplace} from './server';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** The files of a browser build by their address. */
export type Build = Map<string, Buffer>;

// Read whole, so that a later build does not take the files away from a running server.
export const readBuild = (folder: string): Build =>
  new Map(
    (readdirSync(folder, {recursive: true}) as string[])
      .filter(file => statSync(join(folder, file)).isFile())
      .map(file => [`/${file}`, readFileSync(join(folder, file))]),
  );

export interface BuiltApp {
  origin: string;
  marketplace: Marketplace;
  close(): void;
}

/** Serves a browser build, with a marketplace of its own behind it. */
export async function serveBuiltApp(build: Build): Promise<BuiltApp> {
  const marketplace = createMarketplace();
  const [port, servers] = await onFreePort(candidate =>
    serveMarketplace(marketplace, candidate, (request, response) => {
      const {pathname, origin} = new URL(request.url ?? '/', `http://${request.headers.host}`);
      const type = types[extname(pathname)];
      if (type) {
        response.writeHead(build.has(pathname) ? 200 : 404, {'content-type': type});
        response.end(build.get(pathname));
      } else {
        // Every other address is a screen of the app.
        response.writeHead(200, {'content-type': 'text/html'});
        response.end(withBuildValues(String(build.get('/index.html')), origin));
      }
    }),
  );
  return {
    origin: `http://localhost:${port}`,
    marketplace,
    close: () => servers.forEach(server => server.close().closeAllConnections()),
  };
}

async function onFreePort<Result>(listen: (port: number) => Promise<Result>) {
  for (;;) {
    const port = 20_000 + 2 * Math.floor(Math.random() * 5_000);
    try {
      return [port, await listen(port)] as const;
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    }
  }
}
