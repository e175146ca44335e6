import {type PhoneJourney} from '../runPhoneJourneys';

/** Who has logged in once is at home at the next start, or where a link or a notification leads. */
export const journey: PhoneJourney = async ({phone, seller}) => {
  phone.startsApp({link: 'ovsellerapp://orders'});
  await seller.logsIn('demo');
  await seller.sees('CREATE LABEL');

  phone.startsApp();
  await seller.sees("Today's Overview");
  phone.startsApp({link: 'ovsellerapp://returns'});
  await seller.sees('Customer Return');
  phone.startsApp({tapped: {id: 'N1', link: 'ovsellerapp://payments'}});
  await seller.sees('Next Payment');
  phone.opensNotification({id: 'N2', link: 'ovsellerapp://performance'});
  await seller.sees('Your Trending Tier');
};
