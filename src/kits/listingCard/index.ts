export {ActionPill} from './ActionPill';
export {QualityBadge} from './badges';
export {ListingCard} from './ListingCard';
