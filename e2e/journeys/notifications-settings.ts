import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** A setting changes when the server has agreed, and not before. */
export const journey: Journey = async ({seller, marketplace}) => {
  const isOn = (name: string) => seller.page.getByRole('checkbox', {name}).isChecked();

  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/notifications');
  await seller.presses('Notification settings');
  await seller.sees('Dispatch reminders');

  marketplace.next({path: '/user/preferences', status: 500, body: {message: 'Try later'}});
  await seller.presses('Returns');
  await seller.sees('Try later');
  assert.equal(await isOn('Returns'), false);

  let agree = () => {};
  const after = new Promise<void>(resolve => (agree = resolve));
  marketplace.next({path: '/user/preferences', after});
  await seller.presses('Returns');
  await seller.presses('Payments');
  assert.equal(await isOn('Returns'), false);
  agree();
  await seller.page.getByRole('checkbox', {name: 'Payments', checked: false}).waitFor();
  assert.equal(await isOn('Returns'), true);

  await seller.goesBack();
  await seller.presses('Notification settings');
  await seller.sees('Dispatch reminders');
  assert.deepEqual([await isOn('Returns'), await isOn('Payments')], [true, false]);
};
