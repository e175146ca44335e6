import assert from 'node:assert/strict';
import {demoSellers} from '../../../sandbox/sellers';
import {type PhoneJourney} from '../runPhoneJourneys';

const {seller_id, profile, contacts} = demoSellers[0].profile;
/** How a store would hold them. */
const ownTexts = [
  seller_id,
  profile?.display_name,
  profile?.email_id,
  contacts?.[0].mobile_number,
].map(text => JSON.stringify(JSON.stringify(text)).slice(1, -1));

/** Whoever uses the phone next finds nothing of the seller. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.presses('More');
  assert(ownTexts.every(text => phone.keptTexts.includes(text)));
  await seller.logsOut();
  ownTexts.forEach(text => assert(!phone.keptTexts.includes(text), `"${text}" is still there`));

  phone.startsApp();
  await seller.sees('Log In');
};
