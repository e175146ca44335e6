import {type PhoneJourney} from '../runPhoneJourneys';

const areas = {Payments: 'Next Payment', Orders: 'CREATE LABEL', Home: "Today's Overview"};

/** Who has a drawer in place of the tabs opens each area by it. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('drawer');
  for (const [area, text] of Object.entries(areas)) {
    await seller.presses('Back-Icon');
    await seller.presses(area);
    await seller.sees(text);
  }
};
