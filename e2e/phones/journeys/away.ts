import {type PhoneJourney} from '../runPhoneJourneys';

/** Put away, the app still takes note of what comes; taken back, it is where it was, and up to date. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.waitsForCall('/user/profile');
  await seller.presses('Orders');
  await seller.sees('CREATE LABEL');
  phone.putsAppAway();
  phone.getsNotification({id: 'N1'});
  await phone.takesAppBack();
  await seller.waitsForCall('/user/profile');
  await seller.sees('CREATE LABEL');

  await seller.presses('More');
  await seller.logsOut();
  await seller.waitsForCall('/notification/update/mark_received');
};
