import assert from 'node:assert/strict';
import {type PhoneJourney} from '../runPhoneJourneys';

/** Put away, the app still takes note of what comes; taken back, it is where it was. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.sees('CREATE LABEL');
  phone.putsAppAway();
  phone.getsNotification({id: 'N1'});
  phone.takesAppBack();
  await seller.sees('CREATE LABEL');

  await seller.presses('More');
  await seller.logsOut();
  assert(phone.calls.some(path => path.endsWith('/notification/update/mark_received')));
};
