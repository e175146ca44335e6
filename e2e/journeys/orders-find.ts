import {refuseCamera, showBarcode} from '../camera';
import {type Journey} from '../runJourneys';

/** A parcel in the hand: its order is found by hand, by its label, and again after a restart. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  const field = page.getByRole('searchbox');
  const searchFor = async (text: string) => {
    await field.fill(text);
    await field.press('Enter');
  };

  await refuseCamera(page);
  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.presses('Enter Order ID/Item ID/Tracking ID');
  await searchFor('OD4310004');
  await seller.sees('Cotton Saree with Zari Border (Maroon)');

  await seller.presses('Scan a label');
  await seller.sees('We need permission to use camera to scan TrackingID');
  await seller.sees('Cotton Saree with Zari Border (Maroon)');

  await showBarcode(page, 'TRK98001');
  await seller.reloads();
  await seller.presses('Scan a label');
  await seller.sees('Vega One 5G Phone (128 GB, Blue)');

  await seller.opens('/orders/search');
  await seller.sees('TRK98001');
  await seller.presses('OD4310004');
  await seller.sees('Cotton Saree with Zari Border (Maroon)');
  await searchFor('nothing');
  await seller.sees('No items found.');
};
