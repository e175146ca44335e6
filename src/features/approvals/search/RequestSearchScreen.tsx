import {useEffect, useEffectEvent} from 'react';
import {catalogueSearchTargets, SearchPage, useSearch, useSearchHistory} from '@/kits/search';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useReturn} from '@/runtime/renewal';
import {useAppNavigator} from '@/shell/navigation';
import {Loader} from '@/ui/display';
import {type ApprovalRequestDetail, fetchApprovalRequest} from '../shared/approvalRequest';
import {NoSuchRequest} from '../shared/NoSuchRequest';
import {SEARCH_AGAIN, tracker} from './targets';

interface FindRequestProps {
  id: string;
  onFound: (request: ApprovalRequestDetail) => void;
  onSearchAgain: () => void;
}

/** Looks a request up, and hands it on when there is one. */
function FindRequest({id, onFound, onSearchAgain}: FindRequestProps) {
  const {data, error} = useLoadOnce(fetchApprovalRequest, id);
  const found = useEffectEvent(onFound);
  useEffect(() => {
    if (data) found(data);
  }, [data]);
  return error ? <NoSuchRequest error={error} onSearch={onSearchAgain} /> : <Loader />;
}

/** Finds an application by its id. */
function RequestSearch() {
  const [text, {change, submit}] = useSearch();
  const [history, {add, remove, clearAll}] = useSearchHistory('brand_approval_details_search');
  const [, {goToBrandApproval}] = useAppNavigator();

  const open = (id: string, request: ApprovalRequestDetail) => {
    const {title} = request.brandSummary;
    add(id, title ? `${id} (${title})` : id);
    goToBrandApproval({screen: 'BrandApprovalDetail', params: {id, request}});
  };
  const searchAgain = () => {
    tracker.target(SEARCH_AGAIN).click();
    change('');
  };
  // No request may open while the seller is writing the id of another.
  const write = (id: string) => {
    submit('');
    change(id);
  };
  const goOn = () => write(text.value);
  useReturn(goOn);

  return (
    <SearchPage
      search={[
        {...text, history},
        // Only what was found is worth remembering.
        {change: write, submit, history: {add, remove, clearAll, onSelect: submit}},
      ]}
      placeholder="Search by a Request ID"
      onFocus={goOn}
      tracker={tracker}
      targets={catalogueSearchTargets}>
      <FindRequest
        key={text.finalVal}
        id={text.finalVal}
        onFound={request => open(text.finalVal, request)}
        onSearchAgain={searchAgain}
      />
    </SearchPage>
  );
}

export default withScreenTracking(RequestSearch, tracker);
