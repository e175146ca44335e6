import {type Journey} from '../runJourneys';

/** Through the offers of a theme, past a page that fails, to one offer's terms and back. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/promotions?tagName=Republic%20Day%20Sale');
  await seller.sees('12% off on pressure cookers');

  marketplace.next({path: 'Promotions_getPromotionsListV2', status: 500});
  await seller.scrollsTo('RETRY');
  await seller.presses('RETRY');
  await seller.scrollsTo('Buy 2, get 8% off on toys');

  await seller.presses('Buy 2, get 8% off on toys');
  await seller.presses('TERMS OF USE');
  await seller.sees('Orders placed before you opt out keep their discount.');
  await seller.page.keyboard.press('Escape');
  await seller.sees('16 Eligible Listings');
};
