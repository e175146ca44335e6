import {type Journey} from '../runJourneys';

/** A phone, told by its IMEI, and a medicine, told by its batches, each get their label. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const createsLabel = () => page.getByRole('button', {name: 'Create Label'}).click();
  const inPackage = (number: number, label: string) => page.getByLabel(label).nth(number - 1);

  await seller.logsIn('demo');
  await seller.presses('Orders');
  await seller.presses('CREATE LABEL');
  await seller.types('356938035643809', {into: 'IMEI 1 for Vega One 5G Phone (128 GB, Blue)'});
  await seller.types('18', {into: 'Length (in cms)'});
  await seller.types('10', {into: 'Breadth (in cms)'});
  await seller.types('6', {into: 'Height (in cms)'});
  await seller.types('5', {into: 'Weight (in kgs)'});
  await createsLabel();
  await seller.sees('The weight is too high for these products. Please weigh the package again.');
  await seller.types('0.5', {into: 'Weight (in kgs)'});
  await createsLabel();
  await seller.sees('Invoice created successfully');
  await seller.presses('Back-Icon');

  // Its courier comes today, too.
  await seller.presses('Download manifest');
  await seller.sees('Name: Konkan Cargo, Orders: 1, Pickup Slot: 4 PM - 6 PM');
  await seller.presses('Cancel');

  marketplace.next({path: 'tkr_getPharmaOtcDetails', delay: 1_000});
  marketplace.next({path: 'orders_getShipmentDetails', delay: 1_000});
  await seller.presses('CREATE LABEL');
  await seller.types('14', {into: 'Length (in cms)'});
  await seller.types('9', {into: 'Breadth (in cms)'});
  await seller.types('5', {into: 'Height (in cms)'});
  await seller.types('0.2', {into: 'Weight (in kgs)'});
  await seller.presses('Next');

  await seller.sees('Step 2/2');
  await inPackage(1, 'Batch Number').fill('DS-2291');
  await inPackage(1, 'Manufacturer Name, State, Pincode').fill('Sehat Labs Maharashtra 411005');
  await inPackage(1, 'Expiry Date').click();
  await page.getByLabel('Date', {exact: true}).fill(`${new Date().getFullYear() + 2}-06-30`);
  await seller.presses('Confirm');
  await seller.seesNoMore('Confirm');
  await inPackage(1, 'Quantity').fill('1');
  await seller.presses('Add Another Package');
  await inPackage(2, 'Batch Number').fill('DS-2292');
  await inPackage(2, 'Quantity').fill('1');
  await createsLabel();
  await seller.sees('Invoice created successfully');
};
