import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** A look at another area costs the seller neither what was loaded nor the place in it. */
export const journey: Journey = async ({seller}) => {
  const graph = seller.page.getByText('Previous 7 Days');
  const place = async () => Math.round((await graph.boundingBox())?.y ?? NaN);

  await seller.logsIn('demo');
  await seller.sees('Business Notifications');
  await seller.page.mouse.move(200, 400);
  await seller.page.mouse.wheel(0, 600);
  await seller.page.waitForTimeout(500);
  const left = await place();
  for (const area of ['Growth', 'Orders']) {
    await seller.presses(area);
    await graph.waitFor({state: 'hidden'});
    await seller.presses('Home');
    await graph.waitFor();
    await seller.page.waitForTimeout(1_000);
    assert.equal(await place(), left, `after ${area}`);
  }
  await seller.presses('Scroll To Top');
  await seller.presses('Pickup OTC');
};
