import assert from 'node:assert/strict';
import {type PhoneJourney} from '../runPhoneJourneys';

/** Calls, mails and web pages are left to the phone's other apps. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.presses('Terms of use');
  assert.match(await seller.seesElsewhere(), /^http.*terms-of-use/);
  for (const link of ['tel:+918012345678', 'mailto:help@seller.test']) {
    phone.opensNotification({id: link, link});
    assert.equal(await seller.seesElsewhere(), link);
  }
};
