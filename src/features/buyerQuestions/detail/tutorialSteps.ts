import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  see_on_orvanta: 'Click here to see the product on Orvanta consumer App',
  detail_bookmark: 'You can bookmark a question to easily find later',
});
