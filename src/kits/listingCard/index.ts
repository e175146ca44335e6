export {ActionPill} from './ActionPill';
export {ListingStatusBadge, QualityBadge} from './badges';
export {ListingCard} from './ListingCard';
export {ArchiveIcon, ListingWarning} from './ListingWarning';
