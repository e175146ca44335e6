export const tutorialSteps = {
  search: {
    id: 'search',
    order: 1,
    text: 'Tap here to search within Active listings with Title, SKU or OSN. You can now apply filters on search results.',
  },
  menu: {
    id: 'menu',
    order: 2,
    text: 'This section contains Bulk Edit options, Help, Feedback Option, Tutorial)',
  },
  filter: {
    id: 'filter',
    order: 3,
    text: 'Tap here to find all the filters and sort options, for example price, stock, brand, category etc',
  },
  listingsCard: {
    id: 'listingsCard',
    order: 4,
    text: 'Tap this card to get more details and edit information for this listing',
  },
};
