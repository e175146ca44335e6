import assert from 'node:assert/strict';
import {type PhoneJourney} from '../runPhoneJourneys';

/** The phone's own button leads back a page, through a question and the open drawer, and at last out of the app. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('drawer');
  await seller.presses('Back-Icon');
  await seller.presses('Payments');
  await seller.sees('Next Payment');
  phone.goesBack();
  await seller.sees("Today's Overview");

  await seller.seesNoMore('Logout');
  await seller.presses('Back-Icon');
  await seller.presses('Logout');
  await seller.sees('Are you sure you want to logout?');
  phone.goesBack();
  await seller.seesNoMore('Are you sure you want to logout?');
  await seller.sees('Logout');
  phone.goesBack();
  await seller.seesNoMore('Logout');
  assert(phone.isAppInFront);
  phone.goesBack();
  assert(!phone.isAppInFront);
};
