import {type Journey} from '../runJourneys';

/**
 * Through the offers of a theme, past a page that fails, to one offer's terms and back; then from what
 * an offer took off a payment to that offer, and back to the payment as it was.
 */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/promotions?tagName=Republic%20Day%20Sale');
  await seller.sees('12% off on pressure cookers');
  await seller.rests();

  marketplace.next({path: 'Promotions_getPromotionsListV2', status: 500});
  await seller.scrollsTo('RETRY');
  await seller.presses('RETRY');
  await seller.scrollsTo('Buy 2, get 8% off on towels');

  await seller.presses('Buy 2, get 8% off on towels');
  await seller.presses('TERMS OF USE');
  await seller.sees('Orders placed before you opt out keep their discount.');
  await seller.page.keyboard.press('Escape');
  await seller.sees('4 Eligible Listings');

  await seller.opens('/payments/transactions?context=next&settlement_type=postpaid');
  await seller.presses('OI43100321');
  await seller.presses('MP Fees');
  await seller.presses('Order Item Value');
  await seller.presses('View Offers');
  await seller.presses('Winter Store');
  await seller.presses('TERMS OF USE');
  await seller.sees('Orders placed before you opt out keep their discount.');
  await seller.page.keyboard.press('Escape');
  await seller.sees('144 Eligible Listings');
  await seller.presses('Back-Icon');
  await seller.sees('2 Offers applied on this product');
  await seller.page.keyboard.press('Escape');
  await seller.sees('Commission Fee');
};
