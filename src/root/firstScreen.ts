import {firstScreenOf, type RootRouteRow, rootRoutes} from '@/routes';
import {homeRoute} from '@/runtime/links';
import {sellerTraits} from '@/runtime/session';
import {getSellerData} from '@/runtime/stores';
import {loadScreen} from '@/shell/screens';

const rows: readonly RootRouteRow[] = rootRoutes;

/** Fetches the code of the screen that most starts lead to, while the app still readies itself. */
export function loadFirstScreen(): void {
  const home = homeRoute(sellerTraits(getSellerData()));
  const row = rows.find(({name}) => name === home);
  const load = row?.area ? row.area.screens[firstScreenOf(row.area)].load : row?.load;
  // Without network the screen itself says so, and offers another try.
  if (load) loadScreen(load).catch(() => {});
}
