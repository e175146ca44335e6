export {ListingsListFilters} from './ListingsListFilters';
export {useListingsListData} from './useListingsListData';
