export {GQLPaginatedList} from './GQLPaginatedList';
export {pagedList, type PagedList, useGQLPaginatedQuery} from './pagedList';
