import {type Journey} from '../runJourneys';

/** The server fails once; the seller's words are still there, and arrive with the next press. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/feedback');
  await seller.types('Show my orders on a map', {into: 'Suggestions...'});
  marketplace.next({path: '/feedback', status: 500, body: {message: 'We are at lunch'}});
  await seller.presses('Send');
  await seller.sees('We are at lunch');

  await seller.presses('Send');
  await seller.sees('Thank You for your feedback!');
  await seller.presses('Ok');
  await seller.isAt('/homepage');
};
