export {fetchApprovalStatus} from './approvalStatus';
export {NewListingFooter} from './NewListingFooter';
export {NEW_LISTING} from './title';
export {getSteps, Stepper} from './Stepper';
export {useAddListing} from './useAddListing';
