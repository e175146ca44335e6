export {
  BulkActionFailureMsg,
  BulkActions,
  BulkActionSuccessMsg,
  type BulkAction,
  type ListingAction,
  StatusActions,
} from './actions';
export {BulkActionConfirmation} from './BulkActionConfirmation';
export {
  type ListingPanel,
  type ListingRecommendation,
  type ListingRecord,
  type ListingTier,
} from './listing';
export {listingLists, type ListingsPage, renewInLists, showInLists} from './lists';
export {getOvLinkfromOSN} from './productLink';
export {LQS_GRADES} from './quality';
export {
  fetchBulkActions,
  fetchListing,
  hasStocked,
  hasTaken,
  isRefused,
  putRecommendation,
  sellsAt,
  stockOf,
} from './requests';
export {
  fulfilmentText,
  getFulFilmentText,
  getLabelBasedOnDCS,
  isListingStatus,
  LISTING_STATUS,
  type ListingStatus,
  statusText,
  useProgramme,
} from './status';
export {shareProduct} from './shareProduct';
export {stepsBack} from './stepsBack';
