export {listingLists, useListingsList, useListingsListData} from './useListingsListData';
