import {type Journey} from '../runJourneys';

/** A listing gets the badge of quality and loses it again; three others begin a campaign. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const shown = (name: RegExp, role: 'button' | 'checkbox' = 'button') =>
    page.getByRole(role, {name}).filter({visible: true});
  await seller.logsIn('demo');
  await seller.sees('Your Dashboard');
  await seller.opens('/growth/zentiq?initialTag=ALL&initialRecoType=surelane_recommendation');
  await seller.sees('This week so far');
  await seller.presses('ADD TO LOYVIA');
  await seller.sees('Listing added to Loyvia');
  await page.waitForTimeout(1000); // until its card has left
  await seller.presses('UNDO');
  await seller.sees('Listing removed from Loyvia');

  // Each kind keeps its place while the seller looks at another.
  await shown(/^Price/).click();
  await seller.scrollsTo('SKU ID: JAR-201-500MLBRO');
  await shown(/^Ads/).click();
  await shown(/^Choose/, 'checkbox')
    .first()
    .waitFor();
  await shown(/^Price/).click();
  await seller.sees('SKU ID: JAR-201-500MLBRO');

  await shown(/^Ads/).click();
  for (const index of [0, 1, 2])
    await shown(/^Choose/, 'checkbox')
      .nth(index)
      .click();
  await seller.presses('REVIEW (3)');
  await seller.presses('CONFIRM');
  await seller.presses('ACCEPT');
  await seller.sees('3 Listings');
};
