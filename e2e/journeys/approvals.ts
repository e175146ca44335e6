import {type Journey} from '../runJourneys';

/** From an application that is refused at first to the reviewer's list, and to what they said. */
export const journey: Journey = async ({seller, marketplace}) => {
  const {page} = seller;
  const buffer = Buffer.from('licence');
  const licence = {name: 'licence.pdf', mimeType: 'application/pdf', buffer};
  await seller.logsIn('demo');
  await seller.sees('To Pack');
  await seller.opens('/listings/osnDetail?osn=HNY5C9FCQTZ4');
  await seller.presses('APPLY FOR VERTICAL APPROVAL');
  await seller.types('11522998000412', {into: 'FSSAI licence number'});
  marketplace.next({path: '/dynamic_forms/upload', status: 500});
  await seller.picksFiles(licence, {by: 'UPLOAD LICENCE'});
  await seller.sees('Retry');
  await seller.presses('Submit');
  await seller.sees('Something went wrong while uploading attachment');
  await seller.presses('Retry');
  await seller.sees('Remove');
  await seller.presses('Submit');
  await seller.sees('Successfully submitted for Vertical approval');
  await seller.sees('Your request for Vertical approval is being processed');

  await seller.opens('/brand-approval');
  await seller.sees('Request ID: BA-10489');
  await seller.presses('Search by Request ID');
  const field = page.getByPlaceholder('Search by a Request ID');
  await field.fill('BA-1');
  await field.press('Enter');
  await seller.presses('Search Again...');
  await field.fill('BA-10455');
  await field.press('Enter');
  await seller.presses('Documents');
  await seller.sees('Download Trademark Certificate');
  await seller.goesBack();
  await seller.sees('BA-10455 (Brand approval: Lekhan)');

  await seller.goesBack();
  await seller.presses('Help');
  const guide = page.frameLocator('iframe');
  await guide.getByRole('link', {name: 'Procurement invoice'}).click();
  await guide.getByText('What must a procurement invoice say?').click();
};
