import {type Journey} from '../runJourneys';

/** The code comes to the phone, and the seller need not type it. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('9876543210');
  await seller.sees('Enter OTP');
  await seller.page.evaluate(() =>
    window.dispatchEvent(new CustomEvent('sms', {detail: '123456 is your Orvanta code'})),
  );
  await seller.sees('Orders');
};
