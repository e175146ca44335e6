import {type Journey} from '../runJourneys';

const builtIn = {body: {data: {menu: null}}};

/** The server's menus with live figures, the built-in ones without it, and the way out. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('demo');
  await seller.presses('Growth');
  for (const text of ['₹4.3K', 'Sales this week', 'Saver Deal (19)', 'GOOD', 'Growth Plans']) {
    await seller.sees(text);
  }
  await seller.presses('More');
  await seller.presses('View all');
  await seller.sees('Advertise Your Products');

  marketplace.next({path: 'getNavigationGrowthFromConfig', ...builtIn});
  marketplace.next({path: 'getNavigationMoreFromConfig', ...builtIn});
  await seller.reloads();
  await seller.sees('View All Settlements');
  await seller.seesNoMore('Challenges');
  await seller.presses('Growth');
  await seller.sees('Losing sales worth ₹12.3K');
  await seller.seesNoMore('Growth Plans');

  await seller.presses('More');
  await seller.presses('Logout');
  await seller.presses('Cancel');
  await seller.presses('Logout');
  marketplace.next({path: '/user/logout', status: 500, body: {}});
  const confirm = seller.page.getByRole('button', {name: 'Logout'}).last();
  await confirm.click();
  await seller.sees('Unable to log out. Please try again.');
  await seller.presses('Logout');
  await confirm.click();
  await seller.sees('Log In');
};
