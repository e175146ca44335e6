import {type Journey} from '../runJourneys';

/** A shift in the warehouse: what is urgent, what to collect, what to hand over, to whom. */
export const journey: Journey = async ({seller}) => {
  const {page} = seller;
  await seller.logsIn('smart');
  await seller.presses('Smart Orders, 35');
  await seller.sees('35 Orders');
  await seller.presses('Peenya Godown, warehouse selected');
  await seller.presses('Jayanagar Shop');
  await seller.sees('9 Orders');

  await page.getByText('should have left the warehouse by now').first().click();
  await seller.sees('OD7711001');
  await seller.presses('Item 3');
  await seller.sees('OI77110013');
  await seller.presses('Order Type');
  await seller.sees('Buyer Details');
  await seller.presses('RAISE SUPPORT TICKET');
  await seller.isAt('/support');
  await seller.goesBack();
  await seller.sees('Buyer Details');
  await seller.goesBack();
  await seller.sees('Alert Orders');
  await seller.goesBack();

  await seller.presses('Open');
  await seller.sees('4 Orders');
  await seller.presses('Pending');
  await page.getByText('Picklist ID:').first().waitFor();
  await seller.presses('DOWNLOAD');
  await page.getByText('has been downloaded successfully').waitFor();
  await seller.goesBack();

  await seller.presses('Ready For Handover');
  await seller.sees('KONKAN');
  await seller.presses('Manifest Download');
  await page.getByText("'KONKAN' has been downloaded successfully").waitFor();
  await page.context().setOffline(true);
  await seller.presses('Manifest Download');
  await page.getByText('Failed to download KONKAN').waitFor();
};
