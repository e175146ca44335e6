import {type PhoneJourney} from '../runPhoneJourneys';

export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.sees("Today's Overview");
};
