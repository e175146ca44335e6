import {readdirSync, readFileSync, statSync} from 'node:fs';
import {extname, join} from 'node:path';
import {type OwnMarketplace, serveOwnMarketplace} from './ownMarketplace';
import {withBuildValues} from './page';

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

/** Serves a browser build, with a marketplace of its own behind it. */
export const serveBuiltApp = (build: Build): Promise<OwnMarketplace> =>
  serveOwnMarketplace((request, response) => {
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
  });
