import {useState} from 'react';
import {useActiveWarehouse} from '@/kits/pickupLocations';
import {type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useHasBottomTabs} from '@/runtime/remote';
import {useAppNavigator} from '@/shell/navigation';
import {NotificationIcon, SearchIcon} from '@/ui/icons';
import {Page, TitledPage} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {fetchReturns} from '../list/requests';
import {ReturnList} from '../list/ReturnList';
import {ReachingToday} from './ReachingToday';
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
  const openNotifications = () => {
    tracker.target(targets.Notifications).click();
    goToNotifications();
  };
  const choose = (next: number) => {
    tracker.target(tabs[next].target).show();
    setIndex(next);
  };

  const content = (
    <>
      <SearchAndWarehouse
        warehouses={tabs[0].key === 'ARRIVING_TODAY' ? warehouses : undefined}
        onSearch={openSearch}
      />
      <CustomTabView
        // Every list loads at once: the seller goes to and fro between them.
        lazy={false}
        theme={hasBottomTabs ? 'secondary' : 'primary'}
        navigationState={{index, routes: tabs}}
        onIndexChange={choose}
        renderScene={({route: {key: return_status}}) =>
          return_status === 'ARRIVING_TODAY' ? (
            <ReachingToday warehouses={warehouses} />
          ) : (
            <ReturnList
              fetchPage={fetchReturns}
              query={{return_status}}
              tracker={tracker}
              showsTotal
            />
          )
        }
        tabBarStyle={hasBottomTabs && {marginHorizontal: 12}}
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
