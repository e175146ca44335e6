import {useState} from 'react';
import {NewListingFooter} from '@/kits/addListing';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {SearchHistory, SearchNavbar} from '@/kits/search';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {Page, useWayBack} from '@/ui/page';
import {CustomTabView} from '@/ui/tabs';
import {fetchMetadata} from '../home/requests';
import {StatusResults} from './StatusResults';
import {useListingsSearch} from './useListingsSearch';

/** A search among all listings, with a tab for each status. */
function ListingsHomeSearch({route}: ScreenProps<ListingsScreens['ListingsHomeSearch']>) {
  const statuses = useLoad(fetchMetadata, route.params?.groupId ?? 'On store');
  const {search, searchField, historyProps} = useListingsSearch();
  const [index, setIndex] = useState(0);
  const goBack = useWayBack({tracker: ListingsListTracker});

  const tabs = (statuses.data ?? []).map(({key = '', title = ''}) => ({key, title}));
  const selectTab = (chosen: number) => {
    ListingsListTracker.target(`${targets.SEARCH.TAB}_${tabs[chosen].title}`).click();
    setIndex(chosen);
  };

  return (
    <Page>
      <SearchNavbar {...searchField} onBackPress={goBack} />
      {search.finalVal ? (
        <Page.Body
          loading={statuses.loading}
          error={!statuses.data && statuses.error}
          onRetry={statuses.reload}>
          {tabs.length > 0 && (
            <CustomTabView
              theme="inverted"
              navigationState={{index, routes: tabs, isScrollEnabled: true}}
              onIndexChange={selectTab}
              renderScene={({route: {key, title}}) => (
                <StatusResults
                  status={key}
                  title={title}
                  searchText={search.finalVal}
                  isInFront={key === tabs[index].key}
                />
              )}
            />
          )}
        </Page.Body>
      ) : (
        <SearchHistory {...historyProps}>
          <NewListingFooter context="ORVANTA" />
        </SearchHistory>
      )}
    </Page>
  );
}

export const ListingsHomeSearchScreen = withScreenTracking(ListingsHomeSearch, ListingsListTracker);
