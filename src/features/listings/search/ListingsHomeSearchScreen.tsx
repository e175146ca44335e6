import {NewListingFooter} from '@/kits/addListing';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {useChosen} from '@/runtime/util';
import {Page} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {fetchMetadata} from '../home/requests';
import {ListingsSearchPage, useListingsSearch} from './ListingsSearchPage';
import {StatusResults} from './StatusResults';

/** A search among all listings, with a tab for each status. */
function ListingsHomeSearch({route}: ScreenProps<ListingsScreens['ListingsHomeSearch']>) {
  const statuses = useLoad(fetchMetadata, route.params?.groupId ?? 'On store');
  const search = useListingsSearch();
  const [{finalVal, attempt}] = search;

  const tabs = (statuses.data ?? []).map(({key, title}) => ({key, title: title ?? ''}));
  const [inFront, choose] = useChosen(tabs.map(({key}) => key));
  const selectTab = (index: number) => {
    const {key, title} = tabs[index];
    ListingsListTracker.target(`${targets.TAB}_${title}`).click();
    choose(key);
  };

  return (
    <ListingsSearchPage keepsResults search={search} belowHistory={<NewListingFooter />}>
      <Page.Body
        loading={statuses.loading}
        error={!statuses.data && statuses.error}
        onRetry={statuses.reload}>
        {tabs.length > 0 && (
          <CustomTabView
            theme="inverted"
            navigationState={{
              index: tabs.findIndex(({key}) => key === inFront),
              routes: tabs,
              isScrollEnabled: true,
            }}
            onIndexChange={selectTab}
            renderScene={({route: {key, title}}) => (
              <StatusResults
                status={key}
                title={title}
                searchText={finalVal}
                attempt={attempt}
                isInFront={key === inFront}
              />
            )}
          />
        )}
      </Page.Body>
    </ListingsSearchPage>
  );
}

export default withScreenTracking(ListingsHomeSearch, ListingsListTracker);
