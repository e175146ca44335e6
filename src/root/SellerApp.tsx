import {useHasBottomTabs} from '@/runtime/remote';
import {LazyScreen} from '@/shell/screens';
import {TabsApp} from './TabsApp';

const loadDrawerApp = () => import('./DrawerApp');

/** The navigation that the seller's flag asks for; it may change while the app runs. */
export function SellerApp() {
  const hasBottomTabs = useHasBottomTabs();
  return hasBottomTabs ? <TabsApp /> : <LazyScreen load={loadDrawerApp} />;
}
