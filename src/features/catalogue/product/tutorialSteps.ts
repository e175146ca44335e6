import {tourSteps} from '@/ui/tutorial';

/** What the tour of the page says, in its order. */
export const tutorialSteps = tourSteps({
  share: 'Use this option to share this listing with your customers.',
  menu: 'This section contains Help, Feedback Option and Tutorial.',
  summary: 'Product details will appear here.',
  controlPanel:
    'Find all quick options like Stock edit, Price Edit, Viewing on Orvanta App, Settlements here.',
  priceEdit: 'Check settlement before you start selling',
});
