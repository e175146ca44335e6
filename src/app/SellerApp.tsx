import {useNavigationState} from '@/runtime/remote';
import {LazyScreen} from './LazyScreen';
import {TabsApp} from './TabsApp';

const loadDrawerApp = async () => (await import('./DrawerApp')).DrawerApp;

/** The navigation that the seller's flag asks for; it may change while the app runs. */
export function SellerApp() {
  const {isEnabled: hasBottomTabs} = useNavigationState();
  return hasBottomTabs ? <TabsApp /> : <LazyScreen load={loadDrawerApp} />;
}
