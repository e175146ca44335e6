import {type ActiveWarehouse} from '@/kits/pickupLocations';
import {type ReturnItem} from '@/kits/returns';
import {useHasBottomTabs} from '@/runtime/remote';
import {CustomTabView} from '@/ui/tabs';
import {fetchReturns, type ReturnsQuery} from '../list/requests';
import {ReturnList} from '../list/ReturnList';
import {useReturnPages} from '../list/useReturnPages';
import {ReachingToday} from './ReachingToday';
import {type ReturnTab} from './returnTabs';
import {tracker} from './targets';

interface ReturnsTabsProps {
  tabs: ReturnTab[];
  index: number;
  onIndexChange: (index: number) => void;
  warehouses: ActiveWarehouse;
  onOpen: (item: ReturnItem) => void;
}

/** The seller's returns, by how far they have come. */
export function ReturnsTabs({tabs, index, onIndexChange, warehouses, onOpen}: ReturnsTabsProps) {
  const hasBottomTabs = useHasBottomTabs();
  return (
    <CustomTabView
      // Every list loads at once: the seller goes to and fro between them.
      lazy={false}
      theme={hasBottomTabs ? 'secondary' : 'primary'}
      navigationState={{index, routes: tabs}}
      onIndexChange={next => {
        tracker.target(tabs[next].target).show();
        onIndexChange(next);
      }}
      renderScene={({route: {key}}) =>
        key === 'ARRIVING_TODAY' ? (
          <ReachingToday warehouses={warehouses} onOpen={onOpen} />
        ) : (
          <Returns return_status={key} onOpen={onOpen} />
        )
      }
      tabBarStyle={hasBottomTabs && {marginHorizontal: 12}}
    />
  );
}

interface ReturnsProps extends Pick<ReturnsQuery, 'return_status'> {
  onOpen: (item: ReturnItem) => void;
}

function Returns({return_status, onOpen}: ReturnsProps) {
  const pages = useReturnPages(fetchReturns);
  return <ReturnList pages={pages} query={{return_status}} onOpen={onOpen} showsTotal />;
}
