export {useListingsList, useListingsListData} from './useListingsListData';
