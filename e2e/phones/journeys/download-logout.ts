import assert from 'node:assert/strict';
import {type PhoneJourney} from '../runPhoneJourneys';

/** A label that comes once its seller has left is neither shown to the next one nor kept. */
export const journey: PhoneJourney = async ({phone, seller, marketplace}) => {
  let send = () => {};
  const after = new Promise<void>(resolve => (send = resolve));
  marketplace.next({path: '/label', body: '%PDF', after});
  phone.startsApp({link: 'ovsellerapp://orders'});
  await seller.logsIn('demo');
  await seller.presses('PRINT LABEL');
  await seller.presses('More');
  await seller.logsOut();
  send();
  await seller.logsIn('payout');
  await seller.sees("Today's Overview");
  assert.deepEqual([phone.files, phone.shownElsewhere], [[], []]);
};
