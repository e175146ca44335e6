import {firstScreenOf, type RootRoute, rootRows} from '@/routes';
import {homeRoute} from '@/runtime/links';
import {sellerTraits} from '@/runtime/session';
import {getSellerData} from '@/runtime/stores';
import {loadScreen} from '@/shell/screens';

function loadRoute(route: RootRoute): void {
  const row = rootRows.find(({name}) => name === route);
  const load = row?.area ? row.area.screens[firstScreenOf(row.area)].load : row?.load;
  // Without network the screen itself says so, and offers another try.
  if (load) loadScreen(load).catch(() => {});
}

/** Fetches the code of the screen that most starts lead to, while the app still readies itself. */
export const loadFirstScreen = () => loadRoute(homeRoute(sellerTraits(getSellerData())));

/** Fetches what the login leads to, while the seller still types. */
export function loadHome(): void {
  loadRoute('Homepage');
  import('@/shell/tabBar/BottomTabs').catch(() => {});
}
