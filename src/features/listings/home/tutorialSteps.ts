import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  searchBar:
    'Tap here to search listings with Title, SKU or OSN. You can now apply filters on top of listings.',
  tabViewListings:
    'Click here to view the status of all the on-store listings i.e live on the store and off-store listings i.e newly created or edited listings.',
  onStoreListings:
    'Tap individual sections to check different listings status like Active, Inactive status.',
  onStoreRecommendations: 'Recommendations for your listings will appear here.',
  onStoreActiveListings: 'Click here to view the details of the Active Listing page.',
  offStoreListings:
    'Tap individual sections to check different listings status like QC passed, QC failed, Draft. These listings are not live right now.',
  offStoreActiveListings: 'Click here to view the details of the QC passed Listing page.',
  offStoreRecommendations: 'Details of all the off-store listings in progress will appear here',
  // No element of the screen carries it: the tour ends with the step before.
  addListing: 'Click here to add a new listing on the store',
});
