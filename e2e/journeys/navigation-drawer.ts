import {type Journey} from '../runJourneys';

const areas = {
  Vistarra: '/SalesMap',
  'The Galvora': '/galvora',
  Challenges: '/gamification',
  Listings: '/listings',
  'Brivo Insights': '/BrivoInsights',
  'Quality Insights': '/CustomerFeedbackInsights',
  'Brand Approval': '/brand-approval',
  Orders: '/orders',
  Returns: '/returns',
  Payments: '/payments',
  Zentiq: '/growth/zentiq',
  Growth: '/growth-app',
  'Orvanta Growth Plans': '/growth-plans',
  'Price Recommendations': '/price-reco',
  'Partner Services': '/ov-palvaro',
  'Orvanta Promotions': '/promotions',
  'Zestora Selection': '/attributeInsights',
  Advertising: '/pla',
  'Buyer Questions': '/buyer-qns/BuyerQnsList',
  'Help Center (and My Tickets)': '/support',
  'TVG Claims': '/tvg/TVGHome',
  'Send feedback': '/feedback',
  Rewards: '/rewards',
  'Service Transactions': '/ServiceTxn',
};

/** Every item of the drawer opens its area, and Back leads home again. */
export const journey: Journey = async ({seller, marketplace}) => {
  // A questionnaire would take the press on Back for itself.
  marketplace.next({path: 'FEEDBACK_CONFIG', body: {data: {getFeedbackConfig: null}}});
  await seller.logsIn('drawer');
  await seller.sees('Orvanta Stallwick');
  for (const [item, path] of Object.entries(areas)) {
    await seller.presses('Back-Icon');
    await seller.presses(item);
    await seller.isAt(path);
    await seller.seesNoMore('Logout'); // until the drawer is shut, Back would shut it
    await seller.goesBack();
    await seller.isAt('/homepage');
  }
  await seller.presses('Back-Icon');
  const logsOut = async () => {
    await seller.presses('Logout');
    await seller.sees('Are you sure you want to logout?');
    await seller.page.getByRole('button', {name: 'Logout'}).last().click();
  };
  marketplace.next({path: '/user/logout', status: 500, body: {}});
  await logsOut();
  // Only what the drawer doesn't cover can be pressed.
  await seller.presses('Unable to log out. Please try again.');
  await logsOut();
  await seller.sees('Log In');
};
