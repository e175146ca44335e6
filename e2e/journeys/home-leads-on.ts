import {type Journey} from '../runJourneys';

/** A slow and a failing widget hold nothing up, and what is tapped opens. */
export const journey: Journey = async ({seller, marketplace}) => {
  marketplace.next({path: 'Dashboard_getGroupKpis', delay: 4_000});
  marketplace.next({path: 'Dashboard_getGraph', status: 500});
  await seller.logsIn('demo');
  await seller.presses('2 more actions');
  await seller.presses('50 buyers wait for your answer');
  await seller.sees('Buyer Questions');
  await seller.goesBack();
  await seller.seesNoMore('50 buyers wait for your answer');

  await seller.presses('image banner 0');
  await seller.sees('Kite Sale: 2% lower fees');
  await seller.goesBack();
  await seller.isAt('/rewards');
  await seller.goesBack();
  await seller.presses('To Hand Over');
  await seller.sees('SLA Breached');
  await seller.goesBack();
  await seller.scrollsTo('Copper Water Bottle is running out');
  await seller.presses('Copper Water Bottle is running out');
  await seller.sees('LISTING DETAILS');
};
