import {type Journey} from '../runJourneys';

/** What must leave today: counted, sorted, page by page, over a line that fails. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const scrollsToTheEnd = async () => {
    await page.getByText('Dispatch By:').filter({visible: true}).last().scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, 5000);
  };

  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.sees('24 Orders');
  await seller.sees('Vega One 5G Phone (128 GB, Blue)');

  marketplace.next({path: '/orders/search', status: 500});
  await page.mouse.move(200, 500);
  await scrollsToTheEnd();
  await seller.presses('RETRY');
  await seller.sees('24 Orders');
  while (await page.getByText("That's it for now.").isHidden()) await scrollsToTheEnd();

  await seller.presses('Sort orders');
  await seller.presses('Dispatch Date- Immediate First');
  await seller.sees('SLA Breached');
  await seller.presses('SHIP');
  await seller.sees('4 Orders');
};
