import {useState} from 'react';
import {useActiveWarehouse} from '@/kits/pickupLocations';
import {type ReturnItem} from '@/kits/returns';
import {type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {NotificationIcon, SearchIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {ReturnsTabs} from './ReturnsTabs';
import {returnTabs} from './returnTabs';
import {SearchAndWarehouse} from './SearchAndWarehouse';
import {targets, tracker} from './targets';

/** Without a route it stands in the orders' home, which has the bar and the way back. */
function ReturnsHome({route}: Partial<ScreenProps>) {
  const hasBottomTabs = useHasBottomTabs();
  const [, {goToNotifications, goToReturns}] = useAppNavigator();
  const warehouses = useActiveWarehouse();
  const [tabs] = useState(returnTabs);
  const [index, setIndex] = useState(0);

  const openSearch = () => {
    tracker.target(targets.ReturnsHomeSearch).click();
    const returnStatus = tabs[index].key === 'COMPLETED' ? 'COMPLETED' : 'IN_PROGRESS';
    goToReturns({screen: 'ReturnsHomeSearch', params: {returnStatus}});
  };
  const openReturn = (data: ReturnItem) => {
    tracker.target(targets.ReturnDetails).click();
    goToReturns({screen: 'ReturnDetails', params: {data}});
  };
  const openNotifications = () => {
    tracker.target(targets.Notifications).click();
    goToNotifications();
  };

  const content = (
    <>
      <SearchAndWarehouse
        warehouses={tabs[0].key === 'ARRIVING_TODAY' ? warehouses : undefined}
        onSearch={openSearch}
      />
      <ReturnsTabs
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        warehouses={warehouses}
        onOpen={openReturn}
      />
    </>
  );
  if (!route) return content;
  const actions = (
    <>
      <Page.NavbarIcon accessibilityLabel="Search returns" Icon={SearchIcon} onPress={openSearch} />
      <Page.NavbarIcon
        accessibilityLabel="Notifications"
        Icon={NotificationIcon}
        onPress={openNotifications}
      />
    </>
  );
  return (
    <TitledPage
      title="Returns"
      exit="menu"
      tracker={tracker}
      actions={hasBottomTabs ? undefined : actions}>
      {content}
    </TitledPage>
  );
}

export default withScreenTracking(ReturnsHome, tracker);
