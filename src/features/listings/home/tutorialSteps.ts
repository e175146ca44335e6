export const tutorialSteps = {
  searchBar: {
    id: 'searchBar',
    order: 1,
    text: 'Tap here to search listings with Title, SKU or OSN. You can now apply filters on top of listings.',
  },
  tabViewListings: {
    id: 'tabViewListings',
    order: 2,
    text: 'Click here to view the status of all the on-store listings i.e live on the store and off-store listings i.e newly created or edited listings.',
  },
  onStoreListings: {
    id: 'onStoreListings',
    order: 3,
    text: 'Tap individual sections to check different listings status like Active, Inactive status.',
  },
  onStoreRecommendations: {
    id: 'onStoreRecommendations',
    order: 4,
    text: 'Recommendations for your listings will appear here.',
  },
  onStoreActiveListings: {
    id: 'onStoreActiveListings',
    order: 5,
    text: 'Click here to view the details of the Active Listing page.',
  },
  offStoreListings: {
    id: 'offStoreListings',
    order: 6,
    text: 'Tap individual sections to check different listings status like QC passed, QC failed, Draft. These listings are not live right now.',
  },
  offStoreActiveListings: {
    id: 'offStoreActiveListings',
    order: 7,
    text: 'Click here to view the details of the QC passed Listing page.',
  },
  offStoreRecommendations: {
    id: 'offStoreRecommendations',
    order: 8,
    text: 'Details of all the off-store listings in progress will appear here',
  },
  // No element of the screen carries it: the tour ends with the step before.
  addListing: {
    id: 'addListing',
    order: 9,
    text: 'Click here to add a new listing on the store',
  },
};
