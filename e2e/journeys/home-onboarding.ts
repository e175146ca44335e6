import {type Journey} from '../runJourneys';

/** A shop is opened on the web dashboard's page; then its own dashboard is there. */
export const journey: Journey = async ({seller, marketplace}) => {
  await seller.logsIn('onboarding');
  const page = seller.page.frameLocator('iframe');
  await page.getByText('Open your shop in three steps').waitFor();

  const homepageMetaData = {widgets: []};
  marketplace.next({
    path: 'Homepage_getMetadata',
    body: {data: {homepageMetaData, sellerState: 'LIVE'}},
  });
  await seller.presses('Listings');
  await seller.presses('Home');
  await seller.sees('Your Dashboard');
};
