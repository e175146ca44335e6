import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** A look at another area costs the seller neither what was loaded nor the place in it. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const graph = page.getByText('Previous 7 Days');
  const place = async () => Math.round((await graph.boundingBox())?.y ?? NaN);

  await seller.logsIn('demo');
  for (const widget of ['image banner 0', 'To Pack', 'Account Actions', 'Previous 7 Days']) {
    await seller.sees(widget);
  }
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 600);
  await page.waitForTimeout(1_000);
  const left = await place();

  for (const area of ['Growth', 'Orders']) {
    await seller.presses(area);
    await graph.waitFor({state: 'hidden'});
    await seller.presses('Home');
    for (let tries = 0; tries < 50 && (await place()) !== left; tries++) {
      await page.waitForTimeout(100);
    }
    assert.equal(await place(), left, `after ${area}`);
  }
};
