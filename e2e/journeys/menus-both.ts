import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

const builtIn = {body: {data: {menu: null}}};

/** Runs in the browser: beside the words of a line, to the point; a line without any ends with dots. */
const roomLeft = (line: Element) => {
  const words = document.createRange();
  words.selectNodeContents(line);
  return line.getBoundingClientRect().width - words.getBoundingClientRect().width;
};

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
  const loss = seller.page.getByText('Losing sales worth ₹12.3K');
  await loss.waitFor();
  assert.ok((await loss.evaluate(roomLeft)) >= 0);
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
