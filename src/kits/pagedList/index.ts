export {GQLPaginatedList} from './GQLPaginatedList';
export {ListError} from './ListError';
export {pagedList, type PagedList} from './pagedList';
export {RecoLoading} from './RecoLoading';
export {useGQLPaginatedQuery} from './useGQLPaginatedQuery';
