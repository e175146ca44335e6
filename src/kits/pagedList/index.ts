export {GQLPaginatedList} from './GQLPaginatedList';
export {pagedList, type PagedList} from './pagedList';
export {useGQLPaginatedQuery} from './useGQLPaginatedQuery';
