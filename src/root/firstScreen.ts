import {rootRoutes, type RootRouteRow} from '@/routes';
import {homeRoute} from '@/runtime/links';
import {sellerTraits} from '@/runtime/session';
import {getSellerData} from '@/runtime/stores';
import {loadScreen} from './LazyScreen';

const rows: readonly RootRouteRow[] = rootRoutes;

/** Fetches the code of the screen that most starts lead to, while the app still readies itself. */
export function loadFirstScreen(): void {
  const first = homeRoute(sellerTraits(getSellerData()));
  const load = rows.find(({name}) => name === first)?.load;
  // Without network the screen itself says so, and offers another try.
  if (load) loadScreen(load).catch(() => {});
}
