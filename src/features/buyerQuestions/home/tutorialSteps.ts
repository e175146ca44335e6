export const tutorialSteps = {
  priority: {
    id: 'priority',
    order: 1,
    text: 'Questions which needs your immediate attention to help buyers make a purchase decision appear here',
  },
  bookmark: {
    id: 'home_bookmark',
    order: 2,
    text: 'You can bookmark a question to easily find later',
  },
};
