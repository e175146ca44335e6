import {type PhoneJourney} from '../runPhoneJourneys';

/** Without a network the app says so, and goes on by itself once there is one. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp();
  await seller.logsIn('demo');
  await seller.sees("Today's Overview");
  phone.losesNetwork();
  phone.opensLink('ovsellerapp://performance/reviews');
  await seller.sees('RETRY');
  phone.findsNetwork();
  await seller.sees('What buyers say');
};
