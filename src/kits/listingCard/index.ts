export {ActionPill} from './ActionPill';
export {ListingStatusBadge} from './badges';
export {ListingCard} from './ListingCard';
export {ArchiveIcon, ListingWarning} from './ListingWarning';
