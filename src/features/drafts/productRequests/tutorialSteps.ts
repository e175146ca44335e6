export const tutorialSteps = {
  searchBar: {
    id: 'searchBar',
    order: 1,
    text: 'Tap here to search within Off-store listings with SKU ID',
  },
  filters: {
    id: 'filters',
    order: 2,
    text: 'Tap here to find all the filters and sort options',
  },
  listCard: {
    id: 'listCard',
    order: 3,
    text: 'Tap this card to get more details and edit information for this listing',
  },
};
