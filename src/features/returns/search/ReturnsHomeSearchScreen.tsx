import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {type FromLink, type ReturnsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {fetchReturns} from '../list/requests';
import {ReturnList} from '../list/ReturnList';
import {searchTargets, targets, tracker} from './targets';

type Props = ScreenProps<FromLink<ReturnsScreens['ReturnsHomeSearch']>>;

/** Finds a return among those that are under way, or among the finished ones. */
function ReturnsHomeSearch({route}: Props) {
  const return_status = route.params?.returnStatus === 'COMPLETED' ? 'COMPLETED' : 'IN_PROGRESS';
  const search = useSearchWithHistory('', 'returns_list_search');
  const [{finalVal}, {submit}] = search;
  const [, {goToReturns}] = useAppNavigator();

  const scan = () => {
    tracker.target(targets.SCAN_ICON).click();
    const onScanResult = (text: string) => {
      tracker.target(targets.SCAN).success();
      submit(text);
    };
    goToReturns({screen: 'TrackingIDScanner', params: {onScanResult}});
  };

  return (
    <SearchPage
      search={search}
      placeholder="Return/item/Tracking Id"
      tracker={tracker}
      targets={searchTargets}
      onScan={scan}>
      <ReturnList
        fetchPage={fetchReturns}
        query={{search_term: finalVal, return_status}}
        tracker={tracker}
      />
    </SearchPage>
  );
}

export default withScreenTracking(ReturnsHomeSearch, tracker);
