import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  priority:
    'Questions which needs your immediate attention to help buyers make a purchase decision appear here',
  home_bookmark: 'You can bookmark a question to easily find later',
});
