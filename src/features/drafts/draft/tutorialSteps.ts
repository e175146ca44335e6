export const tutorialSteps = {
  addPhoto: {
    id: 'addPhoto',
    order: 1,
    text: 'Click here to capture and upload your product images',
  },
  guidelines: {
    id: 'guidelines',
    order: 2,
    text: 'Use these image guidelines to reduce quality check failure',
  },
};
