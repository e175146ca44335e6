import assert from 'node:assert/strict';
import {inVillage} from '../inVillage';
import {type Journey} from '../runJourneys';

const TOLD = 'Shipment is marked at Ready to Ship';

/** Runs in the browser: the orders on whose cards these buttons stand. */
const ordersOf = (buttons: Element[]) =>
  buttons.map(button => {
    let card: Element | null = button;
    while (card && !/OD\d+/.test(card.textContent ?? '')) card = card.parentElement;
    return /OD\d+/.exec(card?.textContent ?? '')?.[0];
  });

/** Parcels are handed over faster than this line brings lists: each card tells at once that it is done. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const ordersToDispatch = () => page.getByText('DISPATCH', {exact: true}).evaluateAll(ordersOf);
  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.sees('24 Orders');
  marketplace.setLine('village');

  for (let parcel = 0; parcel < 4; parcel++) {
    await seller.scrollsTo('DISPATCH');
    const [order] = await ordersToDispatch();
    await inVillage(seller).does('DISPATCH', TOLD);
    await page.waitForTimeout(1_000);
    assert.ok(order && !(await ordersToDispatch()).includes(order), `${order} is done`);
    await seller.seesNoMore(TOLD);
  }
};
