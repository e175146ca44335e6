import {type Journey} from '../runJourneys';

/** From a question on a listing's page to its answer, which then stands in its place. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/orders');
  await seller.presses('Steel Lunch Box (3 Tiers)');
  await seller.presses('VIEW LISTING');
  await seller.sees('Your selling price');

  await seller.presses('Buyer Questions');
  await seller.presses('Show more');
  await seller.presses('How heavy is it?');
  await seller.sees('6/25 questions');
  await seller.types('700 grams', {into: 'Your answer'});
  await seller.presses('Submit');
  await seller.sees('7/25 questions');
  await seller.presses('Back-Icon');
  await seller.sees('Buyer Questions');
  await seller.seesNoMore('How heavy is it?');
  await seller.presses('GO TO ALL BUYER QUESTIONS');
  await seller.sees('24 Questions');
};
