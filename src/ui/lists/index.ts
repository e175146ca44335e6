export {EmptyList} from './EmptyList';
export {ListError, type ListErrorProps} from './ListError';
export {ListHeader} from './ListHeader';
export {PaginatedView, type PaginatedViewProps} from './PaginatedView';
export {Pagination, type PaginationProps} from './Pagination';
