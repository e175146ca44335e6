export {type ListingsSearchParams} from './searchParams';
export {useListingsListData} from './useListingsListData';
