import {type RequestResult} from '@/runtime/net';
import {openMarketplace} from './openMarketplace';

/** Finds what it needs in the demo shop, then changes it. */
type Change = (loseAnswerTo: (path: string) => void) => Promise<RequestResult<unknown>>;

/**
 * The changes of an area, each with its answer lost: it arrives once, and the seller reads what is true.
 *
 *     tellsTruly({
 *       async 'dispatch an order'(loseAnswerTo) {
 *         const {id} = await packedOrder();
 *         loseAnswerTo('mark_rts'); // the end of its path, or the name of its mutation
 *         return dispatch(id);
 *       },
 *     });
 *
 * `reads` is for those of which no record tells.
 */
export const tellsTruly = (changes: Record<string, Change>, reads = /^$/) =>
  test.each(Object.entries(changes))(
    '%s: sent once, and told truly when its answer gets lost',
    async (_name, change) => {
      const marketplace = await openMarketplace('demo');
      let lost = '';
      const {error} = await change(path => {
        lost = path;
        marketplace.next({path, lose: 'answer'});
      });
      const sent = marketplace.calls.filter(
        ({method, path, text}) => method !== 'GET' && (path.endsWith(lost) || text.includes(lost)),
      );
      expect(sent).toHaveLength(1);
      expect(error?.message ?? '').toMatch(reads);
    },
  );
