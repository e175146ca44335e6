import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** A setting waits for the server's word, and says so. */
export const journey: Journey = async ({seller, marketplace}) => {
  const setting = (name: string) => seller.page.getByRole('checkbox', {name});
  const isOn = (name: string) => setting(name).isChecked();
  const waits = (name: string) => setting(name).getAttribute('aria-busy');

  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/notifications');
  await seller.presses('Notification settings');
  await seller.sees('Dispatch reminders');

  marketplace.next({path: '/user/preferences', status: 500, body: {message: 'Try later'}});
  await seller.presses('Returns');
  await seller.sees('Try later');
  // At first, to see what became of the change, and when the settings renew themselves.
  await seller.gets('/user/preferences', 3);
  assert.equal(await isOn('Returns'), false);

  let agree = () => {};
  const after = new Promise<void>(resolve => (agree = resolve));
  marketplace.next({path: '/user/preferences', after});
  await seller.presses('Returns');
  await seller.presses('Payments');
  assert.deepEqual([await waits('Returns'), await waits('Payments')], ['true', 'true']);
  agree();
  await seller.page.locator('[aria-busy=true]').first().waitFor({state: 'detached'});
  assert.deepEqual([await isOn('Returns'), await isOn('Payments')], [true, false]);

  await seller.goesBack();
  await seller.presses('Notification settings');
  await seller.sees('Dispatch reminders');
  assert.deepEqual([await isOn('Returns'), await isOn('Payments')], [true, false]);
};
