export const tutorialSteps = {
  seeOnOrvanta: {
    id: 'see_on_orvanta',
    order: 1,
    text: 'Click here to see the product on Orvanta consumer App',
  },
  bookmark: {
    id: 'detail_bookmark',
    order: 2,
    text: 'You can bookmark a question to easily find later',
  },
};
