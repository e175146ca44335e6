import {type ReturnItem} from '@/kits/returns';
import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {type FromLink, type ReturnsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useAppNavigator} from '@/shell/navigation';
import {fetchReturns, type ReturnsQuery} from '../list/requests';
import {ReturnList} from '../list/ReturnList';
import {useReturnPages} from '../list/useReturnPages';
import {searchTargets, targets, tracker} from './targets';

interface FoundReturnsProps extends ReturnsQuery {
  onOpen: (item: ReturnItem) => void;
}

function FoundReturns({onOpen, ...query}: FoundReturnsProps) {
  const pages = useReturnPages(fetchReturns);
  return <ReturnList pages={pages} query={query} onOpen={onOpen} />;
}

type Props = ScreenProps<FromLink<ReturnsScreens['ReturnsHomeSearch']>>;

/** Finds a return among those that are under way, or among the finished ones. */
function ReturnsHomeSearch({route}: Props) {
  const returnStatus = route.params?.returnStatus === 'COMPLETED' ? 'COMPLETED' : 'IN_PROGRESS';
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
  const openReturn = (data: ReturnItem) => {
    tracker.target(targets.ReturnDetails).click();
    goToReturns({screen: 'ReturnDetails', params: {data}});
  };

  return (
    <SearchPage
      search={search}
      placeholder="Return/item/Tracking Id"
      tracker={tracker}
      targets={searchTargets}
      onScan={scan}>
      <FoundReturns search_term={finalVal} return_status={returnStatus} onOpen={openReturn} />
    </SearchPage>
  );
}

export default withScreenTracking(ReturnsHomeSearch, tracker);
