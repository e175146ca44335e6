/*
 * Logs the demo seller in once and then opens the links of one table in the order they stand
 * there, waiting after each for a text of its page. The app is not started anew in between, so a
 * page opens over whatever the ones before it left.
 */
import {type PhoneJourney} from '../runPhoneJourneys';

/** By the link to each, what stands there. */
const pages = {
  orders: 'CREATE LABEL',
  returns: 'Customer Return',
  'listings/listingsList?status=ACTIVE': 'Listing Price',
  'listings/detail?listingID=LSTLNB3ERT5FO14S1': 'GO TO ALL BUYER QUESTIONS',
  'listings/superCategory': 'Your Verticals',
  'listings/draft?id=DRS11001&mode=EDIT&context=ORVANTA': 'SEND TO QC',
  'growth/zentiq': 'Avg Settlement',
  'price-reco': 'All Pricing Strategies',
  pla: 'New Campaign',
  promotions: 'Offer Details',
  rewards: 'Joined (3)',
  tvg: 'Claims raised by you',
  'buyer-qns/BuyerQnsList': 'Other Questions',
  'brand-approval': 'Search by Request ID',
  notifications: 'Payment received',
  feedback: 'Do you find this app useful?',
  payments: 'Next Payment',
  'payments/transactions': 'Sold on',
  performance: 'Your Trending Tier',
  'performance/reviews': 'What buyers say',
};

/** Each area of the app opens from outside, above the one before. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.sees("Today's Overview");
  for (const [link, text] of Object.entries(pages)) {
    phone.opensLink(`ovsellerapp://${link}`);
    await seller.sees(text);
  }
};
