import {useNavigationState} from '@/runtime/remote';
import {DrawerApp} from './DrawerApp';
import {TabsApp} from './TabsApp';

/** The navigation that the seller's flag asks for; it may change while the app runs. */
export function SellerApp() {
  const {isEnabled: hasBottomTabs} = useNavigationState();
  return hasBottomTabs ? <TabsApp /> : <DrawerApp />;
}
