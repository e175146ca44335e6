/*
 * Searches product requests by SKU ID and shows the matches in the same tabs as the main list.
 * SearchPage and the results share one search state, whose finalVal becomes the sku_id of each
 * tab's request.
 */
import {useState} from 'react';
import {searchTargets} from '@/kits/listings/targets';
import {SearchPage, useSearchWithHistory} from '@/kits/search';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {CustomTabView} from '@/ui/tabs';
import {type ProductListType} from '../shared/requests';
import {searchParameters} from './filters';
import {ProductRequestList} from './ProductRequestList';
import {requestTabs} from './requestTabs';
import {useRequestList} from './useProductRequests';

const tracker = registerPage('Listings', 'CampaignSearch');

/**
 * Each tab mounts its own Results and so has its own list. Marketplace and filters are fixed here,
 * and with no deleteMode passed the cards offer only their usual actions.
 */
function Results({requestType, skuId}: {requestType: ProductListType; skuId: string}) {
  const list = useRequestList();
  return (
    <ProductRequestList
      list={list}
      params={{requestType, marketplace: 'ORVANTA', sku_id: skuId, ...searchParameters([])}}
    />
  );
}

/** Finds product requests by what the seller calls the product. */
export default withScreenTracking(function ProductRequestSearch() {
  const search = useSearchWithHistory('', 'listings/product_search');
  const [index, setIndex] = useState(0);
  // Both tabs read the same value, so switching tabs keeps the search.
  const [{finalVal}] = search;
  return (
    <SearchPage
      search={search}
      placeholder="Search by SKU ID"
      tracker={tracker}
      targets={searchTargets}>
      <CustomTabView
        theme="inverted"
        navigationState={{index, routes: requestTabs, isScrollEnabled: true}}
        onIndexChange={setIndex}
        renderScene={({route: {key}}) => <Results requestType={key} skuId={finalVal} />}
      />
    </SearchPage>
  );
}, tracker);
