import {type FSWatcher, readdirSync, watch} from 'node:fs';
import {join, resolve, sep} from 'node:path';
import {type Marketplace} from '../../sandbox/marketplace';

const folder = resolve('sandbox');

/** The marketplace as its code stands now: a change to it needs no restart, but resets the shops. */
export function liveMarketplace(): Pick<Marketplace, 'handle'> {
  let marketplace = load();
  let watchers: FSWatcher[] = [];
  let reload: NodeJS.Timeout;

  /** Each folder for itself: a watched file is lost when an editor puts a new one in its place. */
  function follow() {
    watchers.forEach(watcher => watcher.close());
    watchers = foldersOf(folder).map(path =>
      watch(path, () => {
        clearTimeout(reload);
        reload = setTimeout(readAgain, 200);
      }),
    );
  }
  function readAgain() {
    follow();
    try {
      marketplace = load();
      console.log('The demo marketplace has been read again; its shops begin anew.');
    } catch (error) {
      console.error('The demo marketplace stays as it was:', error);
    }
  }
  follow();
  return {handle: request => marketplace.handle(request)};
}

const foldersOf = (path: string): string[] => [
  path,
  ...readdirSync(path, {withFileTypes: true})
    .filter(entry => entry.isDirectory())
    .flatMap(({name}) => foldersOf(join(path, name))),
];

function load(): Marketplace {
  for (const file of Object.keys(require.cache)) {
    if (file.startsWith(folder + sep)) delete require.cache[file];
  }
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import is loaded once only
  return require('../../sandbox/marketplace').createMarketplace();
}
