import {type Journey} from '../runJourneys';

const update = 'Update your Orvanta Stallwick app';

/** No way leads past an update that must be taken. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.presses('Listings');
  await seller.isAt('/listings');

  marketplace.next({path: '/device/immediate_update', body: {is_immediate: true}, times: 2});
  await seller.page.addInitScript(() => (window.newerAppVersion = '220'));
  await seller.reloads();
  await seller.sees(update);
  await seller.page.evaluate(() => history.back());
  await seller.page.waitForTimeout(500);
  await seller.sees(update);
  await seller.page.keyboard.press('Escape');
  await seller.sees(update);

  await seller.opens('/orders');
  await seller.sees(update);
};
