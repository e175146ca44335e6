export {LinkRow} from './LinkRow';
export {EmptyList} from './EmptyList';
export {LeavingCard} from './LeavingCard';
export {ListHeader} from './ListHeader';
export {type CardActions, closeGap, useCardActions} from './useCardActions';
export {List} from './List';
export {Pagination, type PaginationProps} from './Pagination';
