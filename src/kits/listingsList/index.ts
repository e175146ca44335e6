export {ListingsListFilters} from './ListingsListFilters';
export {type ListingsSearchParams} from './searchParams';
export {useListingsListData} from './useListingsListData';
