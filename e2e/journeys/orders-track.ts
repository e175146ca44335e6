import {type Journey} from '../runJourneys';

/** From the list to a shipment's way, then by a link to another one's. */
export const journey: Journey = async ({seller}) => {
  await seller.logsIn('demo');
  await seller.sees('Orders');
  await seller.opens('/orders?tab=archive');
  await seller.presses('TRACK SHIPMENT');
  await seller.sees('Tracking ID: TRK98032');
  await seller.sees('Delivered to Fatima Sheikh');

  await seller.opens('/orders/track?trackingID=TRK98033');
  await seller.sees('Delivered to Anitha Reddy');
  await seller.presses('Back-Icon');
  await seller.sees('24 Orders');

  await seller.opens('/orders/detail?orderId=OD4310001');
  await seller.sees('OD4310001');
};
