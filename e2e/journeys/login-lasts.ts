import {type Journey} from '../runJourneys';

export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo', 'wrong');
  await seller.sees('Incorrect username or password');

  await seller.types('Seller@1', {into: 'Enter password'});
  await seller.presses('LOG IN');
  await seller.sees('Orders');

  await seller.reloads();
  await seller.sees('Orders');
};
