import {catalogueSearchTargets, SearchPage, useSearch, useSearchHistory} from '@/kits/search';
import {withScreenTracking} from '@/runtime/analytics';
import {useLostAnswer, useRequest} from '@/runtime/net';
import {useReturn} from '@/runtime/renewal';
import {useAppNavigator} from '@/shell/navigation';
import {Loader} from '@/ui/display';
import {fetchApprovalRequest} from '../shared/approvalRequest';
import {NoSuchRequest} from '../shared/NoSuchRequest';
import {SEARCH_AGAIN, tracker} from './targets';

/** Finds an application by its id. */
function RequestSearch() {
  const [text, {change, submit}] = useSearch();
  const [history, {add, remove, clearAll}] = useSearchHistory('brand_approval_details_search');
  const [{error}, {fetch, cancel}] = useRequest(fetchApprovalRequest);
  const [{navigation}, {goToBrandApproval}] = useAppNavigator();

  const find = async (typed = text.value) => {
    const id = typed.trim();
    submit(id);
    if (!id) return;
    const {data: request} = await fetch(id);
    if (!request) return;
    // Only what was found is worth remembering.
    const {title} = request.brandSummary;
    add(id, title ? `${id} (${title})` : id);
    if (!navigation.isFocused()) return;
    goToBrandApproval({screen: 'BrandApprovalDetail', params: {id, request}});
  };
  useLostAnswer(!!text.finalVal && error?.isLost, () => find(text.finalVal));
  const searchAgain = () => {
    tracker.target(SEARCH_AGAIN).click();
    change('');
  };
  // No request may open while the seller is writing the id of another.
  const write = (id: string) => {
    cancel();
    submit('');
    change(id);
  };
  const goOn = () => write(text.value);
  useReturn(goOn);

  return (
    <SearchPage
      search={[
        {...text, history},
        {change: write, submit: find, history: {add, remove, clearAll, onSelect: find}},
      ]}
      placeholder="Search by a Request ID"
      onFocus={goOn}
      tracker={tracker}
      targets={catalogueSearchTargets}>
      {error ? <NoSuchRequest error={error} onSearch={searchAgain} /> : <Loader />}
    </SearchPage>
  );
}

export default withScreenTracking(RequestSearch, tracker);
