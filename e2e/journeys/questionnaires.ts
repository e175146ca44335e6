import assert from 'node:assert/strict';
import {type Journey} from '../runJourneys';

/** Whoever has answered to the end, or has closed the questions, is not asked again. Others are left in peace. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;

  async function isLeftInPeace(path: string, question: string) {
    await seller.opens(path);
    await page
      .frameLocator('iframe')
      .getByText(/^Signed in as/)
      .waitFor();
    await page.waitForTimeout(500);
    assert.equal(await page.getByText(question).count(), 0, `${path} asks again`);
  }
  const qualityInsights = '/listings/customerFeedbackInsights';

  await seller.logsIn('demo');
  await seller.isAt('/homepage');
  await isLeftInPeace(qualityInsights, 'How do you like this page?');
  await seller.opens('/ov-palvaro');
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
  await isLeftInPeace('/ov-palvaro', 'Have you worked with a partner?');

  await page.evaluate(() => localStorage.clear());
  await seller.logsIn('drawer');
  await seller.isAt('/homepage');
  await seller.opens(qualityInsights);
  await seller.sees('How do you like this page?');
  await seller.goesBack();
  await seller.seesNoMore('How do you like this page?');
  await seller.isAt(qualityInsights);
  await seller.opens(qualityInsights);
  await seller.presses('Close');
  await isLeftInPeace(qualityInsights, 'How do you like this page?');
};
