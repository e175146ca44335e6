import {watch} from 'node:fs';
import {resolve, sep} from 'node:path';
import {type Marketplace} from '../../sandbox/marketplace';

const folder = resolve('sandbox');

/** The marketplace as its code stands now: a change to it needs no restart, but resets the shops. */
export function liveMarketplace(): Pick<Marketplace, 'handle'> {
  let marketplace = load();
  let reload: NodeJS.Timeout;
  watch(folder, {recursive: true}, () => {
    clearTimeout(reload);
    reload = setTimeout(() => {
      try {
        marketplace = load();
      } catch (error) {
        console.error('The demo marketplace stays as it was:', error);
      }
    }, 200);
  });
  return {handle: request => marketplace.handle(request)};
}

function load(): Marketplace {
  for (const file of Object.keys(require.cache)) {
    if (file.startsWith(folder + sep)) delete require.cache[file];
  }
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import is loaded once only
  return require('../../sandbox/marketplace').createMarketplace();
}
