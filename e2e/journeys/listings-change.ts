import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** A browser that hears somebody speak as soon as it listens. */
const hears = `window.webkitSpeechRecognition = class extends EventTarget {
  start() { setTimeout(() => this.dispatchEvent(new Event('speechstart'))); }
  stop() {}
}`;

/** Runs in the browser: what is seen in the middle of an element. */
const inTheMiddle = (element: Element) => {
  const {x, y, width, height} = element.getBoundingClientRect();
  return document.elementFromPoint(x + width / 2, y + height / 2)?.closest('svg') ? 'icon' : 'none';
};

/** From the shop's numbers to many products changed in one go, and what is recommended for one. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await page.addInitScript({content: hears});
  await seller.logsIn('demo');
  await seller.presses('Listings');
  await seller.presses('Active, 109');
  await seller.sees('(109)');

  await page.getByText('Steel Lunch Box (3 Tiers)').click({delay: 800});
  await seller.presses('Steel Lunch Box (2 Tiers)');
  await seller.presses('Steel Lunch Box (4 Tiers)');
  await seller.presses('Change the chosen listings');
  await seller.presses('Archive Listings');
  // What has failed is read before it is tried again.
  await seller.pressesTwice('Confirm', 500);
  await seller.sees('Failed to Archive (1/3)');
  await seller.presses('Retry');
  await seller.sees('Failed to Archive (1/1)');
  await seller.presses('Cancel');
  await seller.sees('(107)');
  await seller.seesNoMore('Steel Lunch Box (3 Tiers)');

  await seller.presses('Out of stock');
  await seller.sees('(12)');
  await page
    .getByLabel(/^Apply: Recommended stock/)
    .first()
    .click();
  await seller.presses('Peenya Godown');
  await seller.sees('Stock updated successfully');

  await seller.presses('Back-Icon');
  await seller.presses('Search listing with SKU or Product Title');
  await seller.presses('Initiate Voice Search');
  assert.equal(await page.getByLabel('Stop listening').evaluate(inTheMiddle), 'icon');
  await seller.presses('Stop listening');
  await seller.types('saree maroon', {into: 'Enter Product title / SKU / OSN'});
  await page.keyboard.press('Enter');
  await seller.presses('Chanderi Saree (Maroon)');
  await seller.sees('LISTING DETAILS');
  await seller.presses('Back-Icon');
  await seller.presses('Clear');
  await seller.presses('Remove saree maroon');
  await seller.seesNoMore('Remove saree maroon');
};
