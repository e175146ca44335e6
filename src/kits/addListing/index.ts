export {NewListingFooter} from './NewListingFooter';
export {useAddListing} from './useAddListing';
