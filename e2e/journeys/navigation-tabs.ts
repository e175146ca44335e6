import {type Journey} from '../runJourneys';

const tabs = {Orders: '/orders', Growth: '/growth-app', Listings: '/listings', More: '/more'};

/** Every tab opens its area, and Back leads home again. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  for (const [tab, path] of Object.entries(tabs)) {
    await seller.presses(tab);
    await seller.isAt(path);
    await seller.goesBack();
    await seller.isAt('/homepage');
  }
  await seller.presses('Listings');
  await seller.isAt('/listings');
  await seller.presses('Home');
  await seller.isAt('/homepage');
};
