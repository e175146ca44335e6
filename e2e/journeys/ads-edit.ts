import {type Journey} from '../runJourneys';

/** More money for a campaign that runs: what can't change is fixed, and only the rest is paid. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const onStep = (text: string) => page.getByText(text, {exact: true}).last();

  await seller.logsIn('demo');
  await seller.sees('Home');
  await seller.opens('/pla');
  await seller.presses('Slow Movers');
  await seller.presses('EDIT Action');
  await seller.presses('ACCEPT');
  await seller.types('Fast Movers', {into: 'Campaign Name'});
  await seller.presses('NEXT');

  await page.getByRole('radio', {name: 'Smart ROI', disabled: true}).waitFor();
  await page.getByRole('radio', {name: 'Daily Budget', disabled: true}).waitFor();
  await seller.types('2000', {into: 'Budget & Schedule'});
  await seller.sees('You cannot decrease the Campaign budget (current budget: ₹5,500)');
  await onStep('NEXT').click();
  await seller.sees('Please check the errors in the form');
  await seller.types('6500', {into: 'Budget & Schedule'});
  await onStep('NEXT').click();

  await seller.sees('Previous Payment : ₹5,500');
  await seller.sees('Wallet Deductions : ₹1,000');
  await seller.goesBack();
  await seller.goesBack();
  await seller.sees('SELECT LISTINGS');
  await page.getByLabel('Campaign Name').and(page.locator('[value="Fast Movers"]')).waitFor();
  await seller.presses('NEXT');
  await onStep('NEXT').click();
  await seller.presses('PAY & CREATE');
  await seller.sees('Fast Movers');
  await seller.sees('₹3.5K / ₹6.5K');
  await seller.goesBack();
  await seller.sees('Wallet Balance - ₹3.3K');
};
