import {type Journey} from '../runJourneys';

/** An offer is put off for the next one; a plan is bought, and found again with its invoice. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const plans = page.frameLocator('iframe');
  // A questionnaire would take the press on Back for itself.
  marketplace.next({path: 'FEEDBACK_CONFIG', body: {data: {getFeedbackConfig: null}}});
  await seller.logsIn('drawer');
  await seller.sees('Orvanta Stallwick');
  await seller.opens('/growth/zentiq');
  await seller.presses('Remind me later');
  await seller.seesNoMore('Remind me later');
  await seller.reloads();
  await seller.sees('Complete Payment');

  await seller.opens('/growth-plans');
  await plans.getByText('Growth Plus').click();
  await plans.getByText('PAY NOW').click();
  await plans.getByText('Your plan has begun').waitFor();

  await seller.opens('/growth/zentiq');
  await seller.sees('This week so far');
  await seller.seesNoMore('Complete Payment');

  await seller.presses('Back-Icon');
  await seller.presses('Service Transactions');
  await seller.sees('Growth Plus, one month');
  marketplace.next({path: 'downloadInvoice', status: 500});
  await seller.presses('Download Invoice');
  await page.getByText(/^Failed to download Invoice_Growth Plans_/).waitFor();
  const [invoice] = await Promise.all([
    page.waitForEvent('download'),
    seller.presses('Download Invoice'),
  ]);
  if (!invoice.suggestedFilename().startsWith('Invoice_Growth Plans_')) {
    throw new Error(`The invoice is called ${invoice.suggestedFilename()}`);
  }
};
