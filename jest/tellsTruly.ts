import {type RequestResult} from '@/runtime/net';
import {openMarketplace} from './openMarketplace';

interface Case {
  /** The end of the call's path, or the name of its mutation. */
  path: string;
  /** Finds what it needs in the demo shop, and changes it. */
  change: () => Promise<RequestResult<unknown>>;
  /** What the seller reads where no record can tell, such as /^No answer came/. Missing: it was done. */
  reads?: RegExp;
  account?: string;
}

/**
 * The changes of an area, each with its answer lost: it arrives once, and the seller reads what is true.
 *
 *     tellsTruly({
 *       'dispatch an order': {path: 'mark_rts', change: async () => dispatch(await packedOrder())},
 *     });
 */
export const tellsTruly = (changes: Record<string, Case>) =>
  test.each(Object.entries(changes))(
    '%s: sent once, and told truly when its answer gets lost',
    async (_name, {path, change, reads = /^$/, account = 'demo'}) => {
      const marketplace = await openMarketplace(account);
      marketplace.next({path, lose: 'answer'});
      const {error} = await change();
      const isSent = (call: {path: string; text: string}) =>
        call.path.endsWith(path) || call.text.includes(path);
      expect(marketplace.calls.filter(isSent)).toHaveLength(1);
      expect(error?.message ?? '').toMatch(reads);
    },
  );
