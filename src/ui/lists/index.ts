export {EmptyList} from './EmptyList';
export {ListHeader} from './ListHeader';
export {PaginatedView, type PaginatedViewProps} from './PaginatedView';
export {Pagination, type PaginationProps} from './Pagination';
