import {tourSteps} from '@/ui/tutorial';

export const tutorialSteps = tourSteps({
  addPhoto: 'Click here to capture and upload your product images',
  guidelines: 'Use these image guidelines to reduce quality check failure',
});
