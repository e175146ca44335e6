export {ListingsListFilters} from './ListingsListFilters';
export {listingLists, useListingsListData} from './useListingsListData';
