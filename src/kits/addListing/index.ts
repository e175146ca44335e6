export {type ApprovalStatus, fetchApprovalStatus} from './approvalStatus';
export {NewListingFooter} from './NewListingFooter';
export {getSteps, Stepper} from './Stepper';
export {useAddListing} from './useAddListing';
