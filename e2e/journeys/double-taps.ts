import {type Journey} from '../runJourneys';

/** A hurried seller taps everything twice: nothing happens twice, and nothing opens that was not asked for. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');

  // Behind the button that takes a price lies that of the next product.
  await seller.opens('/price-reco');
  await seller.pressesTwice('Edit');
  await seller.types('400', {into: 'New Listing Price'});
  await seller.sees('₹308.80');
  await seller.pressesTwice('ACCEPT NEW PRICE');
  await seller.sees('New listing price applied');
  await seller.seesNoMore('LNB-101-3TIE');
  await seller.isAt('/price-reco');
  await seller.sees('LNB-103-4TIE');

  // Around the mark lies a card that opens the reward.
  await seller.opens('/rewards');
  await seller.presses('Service filter');
  await seller.sees('Dispatch 50 orders in time');
  marketplace.next({path: 'rewards_saveOrNotInterestedReward', delay: 1000});
  await seller.pressesTwice('Save');
  await seller.page.getByRole('switch', {name: 'Save', checked: true}).waitFor();
  await seller.presses('No cancelled order for two weeks');
  await seller.sees('Join Now');
  await seller.pressesTwice('Back-Icon');
  await seller.sees('Dispatch 50 orders in time');

  // The next button moves to where the first one was.
  await seller.opens('/orders/detail?shipmentID=SH7004');
  await seller.pressesTwice('DISPATCH', 500);
  await seller.rests();
  await seller.isAt('/orders/detail');

  // The drawer opens beside its button, and the opposite comes where the first action was.
  await seller.opens('/pla');
  await seller.pressesTwice('Life Time, date range', 500);
  await seller.rests();
  await seller.presses('Last week');
  await seller.presses('Winter Bestsellers');
  await seller.pressesTwice('PAUSE Action', 500);
  await seller.rests();
  await seller.sees('RESUME Action');

  // A page closes by itself, over a list.
  await seller.presses('Back-Icon');
  await seller.presses('Completed filter');
  await seller.presses('Weekend Boost 2');
  await seller.pressesTwice('DELETE Action', 500);
  await seller.rests();
  await seller.sees('Monsoon Offers');

  // Where the drawer had its button, the list has another product's.
  await seller.opens('/listings');
  await seller.presses('IN PROGRESS LISTINGS');
  await seller.pressesTwice('Draft');
  await seller.sees('(3)');
  await seller.presses('Delete requests');
  await seller.pressesTwice('Delete Deep Kadhai with Glass Lid');
  await seller.pressesTwice('DELETE');
  await seller.sees('Listing deleted successfully');
  await seller.sees('(2)');
  await seller.seesNoMore('DELETE');
};
