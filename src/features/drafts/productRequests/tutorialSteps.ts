import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  searchBar: 'Tap here to search within Off-store listings with SKU ID',
  filters: 'Tap here to find all the filters and sort options',
  listCard: 'Tap this card to get more details and edit information for this listing',
});
