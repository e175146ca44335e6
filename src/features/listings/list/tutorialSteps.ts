import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  search:
    'Tap here to search within Active listings with Title, SKU or OSN. You can now apply filters on search results.',
  menu: 'This section contains Bulk Edit options, Help, Feedback Option, Tutorial)',
  filter:
    'Tap here to find all the filters and sort options, for example price, stock, brand, category etc',
  listingsCard: 'Tap this card to get more details and edit information for this listing',
});
