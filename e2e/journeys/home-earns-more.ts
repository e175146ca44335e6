import {type Journey} from '../runJourneys';

/** Home shows where there is more to earn, and each of these leads there. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.scrollsTo('View Challenge');
  await seller.presses('View Challenge');
  await seller.sees('Challenges');
  await seller.isAt('/gamification');
  await seller.goesBack();

  await seller.scrollsTo('Win Buy Now for your listings.');
  await seller.presses('Win Buy Now for your listings.');
  await seller.isAt('/price-reco');
  await seller.goesBack();

  await seller.scrollsTo('Products that other shops have sold out');
  await seller.presses('Products that other shops have sold out');
  await seller.isAt('/attributeInsights');
  await seller.page.frameLocator('iframe').getByText('Pan', {exact: true}).waitFor();
  await seller.goesBack();

  await seller.scrollsTo('See what buyers near you look for');
  await seller.presses('See what buyers near you look for');
  await seller.isAt('/attributeInsights');
  await seller.goesBack();

  await seller.scrollsTo('Orvanta Offers');
  await seller.presses('Next offers');
  await seller.sees('Sale starts in');
  await seller.presses('Next offers');
  await seller.presses('Winter Store');
  await seller.sees('Everything at ₹499 on dupattas');
};
