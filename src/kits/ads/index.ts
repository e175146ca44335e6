export * from './records';
export {SelectedListingReviewCard} from './SelectedListingReviewCard';
export {useSelectedListings} from './selectedListings';
export {refreshWallet, useWallet} from './wallet';
export {TickIcon} from './TickIcon';
