import {act, screen, waitFor} from '@testing-library/react-native';
import {type RootRoute} from '@/routes';
import {navigationRef} from '@/runtime/links';
import {type RequestResult} from '@/runtime/net';
import {updateDCSConfig} from '@/runtime/remote';
import {openMarketplace} from './openMarketplace';
import {goTo, openRoute} from './renderFeature';

/** Finds what it needs in the demo shop, then changes it. */
type Change = (loseAnswerTo: (path: string) => void) => Promise<RequestResult<unknown>>;

/**
 * The changes of an area, each with its answer lost: it arrives once, and the seller reads what is true.
 *
 *     const changes = tellsTruly({
 *       async 'dispatch an order'(loseAnswerTo) {
 *         const {id} = await packedOrder();
 *         loseAnswerTo('mark_rts'); // the end of its path, or the name of its mutation
 *         return dispatch(id);
 *       },
 *     });
 *
 * `reads` is for those of which no record tells.
 */
export function tellsTruly<Name extends string>(changes: Record<Name, Change>, reads = /^$/) {
  test.each(Object.entries<Change>(changes))(
    '%s: sent once, and told truly when its answer gets lost',
    async (_name, change) => {
      const marketplace = await openMarketplace('demo');
      let lost = '';
      const {error} = await change(path => {
        lost = path;
        marketplace.next({path, lose: 'answer'});
      });
      const sent = marketplace.calls.filter(
        ({method, path, text}) =>
          method !== 'GET' && (`${method} ${path}`.endsWith(lost) || text.includes(lost)),
      );
      expect(sent).toHaveLength(1);
      expect(error?.message ?? '').toMatch(reads);

      const refusing = await openMarketplace('demo');
      const refused = await change(path => refusing.next({path, status: 400}));
      expect(refused.error).toBeDefined();
    },
  );
  return changes;
}

/**
 * Changes to a record that has gone another way before the press: they are refused, and the seller reads
 * the server's words, whatever the record looks like by now.
 *
 *     tellsRefusals({
 *       async 'dispatch what the buyer has cancelled'() {
 *         const {id} = await packedOrder();
 *         await cancel(id);
 *         return ['This shipment is Cancelled', await dispatch(id)];
 *       },
 *     });
 */
export const tellsRefusals = (
  changes: Record<string, () => Promise<[words: string, result: RequestResult<unknown>]>>,
) =>
  test.each(Object.entries(changes))('%s: refused, and told so', async (_name, change) => {
    await openMarketplace('demo');
    const [words, {error}] = await change();
    // Forms are told of their faults in lists.
    expect(JSON.stringify(error ?? {})).toContain(words);
  });

interface List {
  route: RootRoute;
  /** Leads on to the list, where the route doesn't begin with it. */
  find?: () => unknown;
  /** A text or label of the list, before and after. */
  counts: [before: string, after: string];
  account?: string;
}

const sees = (name: string) =>
  waitFor(() =>
    expect([...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)]).not.toEqual([]),
  );

/** Lists that lie beneath while such a change is made: on the way back they show it by themselves. */
export const showsOnReturn = <Name extends string>(
  changes: Record<Name, Change>,
  lists: Partial<Record<Name, List>>,
) =>
  test.each(Object.entries(lists) as [Name, List][])(
    '%s: the list beneath shows it',
    async (name, {route, find, counts: [before, after], account = 'demo'}) => {
      await openMarketplace(account);
      await updateDCSConfig();
      await openRoute(route, undefined, ['Payments']);
      await find?.();
      await sees(before);
      await goTo('Payments');
      expect((await act(() => changes[name](() => {}))).error).toBeUndefined();
      act(() => navigationRef.goBack());
      await sees(after);
    },
  );
