import {type Seller} from '../Seller';
import {type Journey} from '../runJourneys';

/** Follows a link inside the page in front, steps back inside it, and then out of it. */
async function looksAround(
  seller: Seller,
  title: string,
  link: string | RegExp,
  goBack: () => unknown,
) {
  const page = seller.page.locator('iframe').filter({visible: true}).contentFrame();
  const onTitle = page.getByRole('heading', {name: title, exact: true});
  await page.getByText(/^Signed in as/).waitFor();
  await seller.page.waitForTimeout(400); // until a press can be no second tap on the way here
  await page.getByRole('link', {name: link}).first().click();
  await onTitle.waitFor({state: 'detached'});
  await goBack();
  await onTitle.waitFor();
  await goBack();
  await seller.isAt('/homepage');
}

/** What the drawer calls the areas, the page that each begins with, and a link on it. */
const areas: [string, string, string | RegExp][] = [
  ['Vistarra', 'Where your buyers live', /pieces?$/],
  ['The Galvora', 'The road to Galvora', 'Get your prices ready'],
  ['Challenges', 'Challenges', 'Quick Dispatcher'],
  ['Brivo Insights', 'Brivo insights', 'Business health'],
  ['Quality Insights', 'What buyers say', /★$/],
  ['Partner Services', 'Partner services', 'Photographers near you'],
  ['Zestora Selection', 'What to sell next', 'Lunch Box'],
];

const links = [
  ['/profile', 'My profile', 'Bank account'],
  ['/attributeInsights', 'What to sell next', 'Lunch Box'],
  ['/ov-palvaro', 'Partner services', 'Photographers near you'],
];

/** Dashboard pages keep Back to themselves until the seller is where he came in. */
export const journey: Journey = async ({seller, marketplace}) => {
  marketplace.next({path: 'getFeedbackConfig', status: 500, times: 99});
  const goesBack = () => seller.page.evaluate(() => history.back());
  await seller.logsIn('drawer');
  for (const [item, title, link] of areas) {
    await seller.isAt('/homepage');
    await seller.presses('Back-Icon');
    await seller.presses(item);
    await looksAround(seller, title, link, goesBack);
  }

  await seller.page.evaluate(() => localStorage.clear());
  await seller.logsIn('demo');
  await seller.isAt('/homepage');
  for (const [address, title, link] of links) {
    await seller.opens(address);
    await looksAround(seller, title, link, () => seller.presses('Back-Icon'));
  }
  await seller.opens('/sdwebview');
  await looksAround(seller, 'My profile', 'Business details', goesBack);

  await seller.opens('/support');
  const help = seller.page.frameLocator('iframe');
  await help.getByText('My tickets').click();
  await help.getByText('The pickup did not come: OD4318829').waitFor();
  await help.getByText('The package size is refused').click();
  await help.getByText('You: It is on its way.').waitFor();
  await help.getByLabel('Your answer').fill('Here it is');
  marketplace.next({path: '/dashboard/tickets', lose: 'call'});
  await help.getByRole('button').click(); // the page's only one: there is no menu to open
  await help.getByRole('button').dblclick(); // What got lost is still there to be sent.
  await help.getByText('You: Here it is').waitFor();
  await goesBack();
  await help.getByText('New ticket').click();
  await help.getByText('A payment is missing').click();
  await help.getByLabel('Your question').fill('Since Tuesday');
  await help.getByRole('button').click();
  await help.getByText('A payment is missing').click();
  await help.getByText('You: Since Tuesday').waitFor();
};
