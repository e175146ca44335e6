import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** Whoever has answered to the end, or has closed the questions, is not asked again. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;

  async function opensFromMenu(area: string) {
    await seller.presses('Back-Icon');
    await seller.presses(area);
  }
  async function isLeftInPeace(area: string, question: string) {
    await opensFromMenu(area);
    await page.frameLocator('iframe').getByText('Signed in as Kaveri Home Needs').waitFor();
    await page.waitForTimeout(500);
    assert.equal(await page.getByText(question).count(), 0, `${area} asks again`);
  }

  await seller.logsIn('drawer');
  await opensFromMenu('Partner Services');
  await seller.sees('Have you worked with a partner?');
  await seller.presses('No');
  await seller.presses('Next');
  await seller.types('Packaging', {into: 'Option not listed? Please specify.'});
  await seller.presses('Taxes');
  const answer = page.waitForRequest(request => !!request.postData()?.includes('Packaging'));
  await seller.presses('Submit Feedback');
  await answer;
  await seller.sees('Thank you for your feedback.');
  await seller.seesNoMore('Thank you for your feedback.');

  await opensFromMenu('Quality Insights');
  await seller.sees('How do you like this page?');
  await seller.presses('Close');

  await isLeftInPeace('Partner Services', 'Have you worked with a partner?');
  await isLeftInPeace('Quality Insights', 'How do you like this page?');
};
