import {type Journey} from '../runJourneys';

/** Picks a reward by its kind, puts one aside, joins another, and sees how far a running one has come. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/rewards');
  await seller.presses('Service filter');
  await seller.seesNoMore('Keep 20 prices at the recommendation');

  await seller.presses('More options');
  await page.getByRole('menuitem').click();
  await seller.seesNoMore('Dispatch 50 orders in time');

  await seller.presses('No cancelled order for two weeks');
  await seller.presses('Join Now');
  await seller.sees('Yet to start');
  await seller.presses('Back-Icon');
  await seller.seesNoMore('No cancelled order for two weeks');
  await seller.presses('Joined (4)');
  await seller.presses('100 parcels without delay');
  await seller.sees('Gold: 100 parcels');
};
