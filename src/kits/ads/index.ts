export * from './records';
export {SelectedListingReviewCard} from './SelectedListingReviewCard';
export {SelectionBar} from './SelectionBar';
export {useSelectedListings} from './selectedListings';
export {useWallet} from './wallet';
export {TickIcon} from './TickIcon';
