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
  summary: {
    id: 'summary',
    order: 3,
    text: 'Any suggestions from Orvanta will appear here, like price suggestions.',
  },
  controlPanel: {
    id: 'controlPanel',
    order: 4,
    text: 'Find all quick options like Stock edit, Price Edit, Viewing on Orvanta App, Settlements here.',
  },
  priceEdit: {id: 'priceEdit', order: 5, text: 'Tap this to directly edit the Price.'},
};
