/** What the tour of the page says, in its order. */
export const tutorialSteps = {
  share: {
    id: 'share',
    order: 1,
    text: 'Use this option to share this listing with your customers.',
  },
  menu: {
    id: 'menu',
    order: 2,
    text: 'This section contains Help, Feedback Option and Tutorial.',
  },
  summary: {id: 'summary', order: 3, text: 'Product details will appear here.'},
  controlPanel: {
    id: 'controlPanel',
    order: 4,
    text: 'Find all quick options like Stock edit, Price Edit, Viewing on Orvanta App, Settlements here.',
  },
  commissionCalculator: {
    id: 'priceEdit',
    order: 5,
    text: 'Check settlement before you start selling',
  },
};
