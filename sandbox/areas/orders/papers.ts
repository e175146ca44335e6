import dayjs from 'dayjs';
import {type File} from '../../area';
import {type Shop} from '../../market';
import {placesOf} from '../../shop/places';
import {sheet} from '../../sheet';
import {counted, dayText, rupees} from '../../texts';
import {couriers, kilogramsOf, type Shipment} from '../../shop/shipment';

const cut = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length - 1).trimEnd()}…` : text;

/** What the seller sticks on the parcel. */
export function labelOf(shipment: Shipment, shop: Shop): File {
  const {trackingId, courier, buyer, lines, isPaid} = shipment;
  const [place] = placesOf(shop);
  const amount = lines.reduce((sum, {price, quantity}) => sum + price * quantity, 0);
  const label = sheet(288, 432);
  label.write(couriers[courier], 16, 28, {size: 15, isBold: true});
  label.write(isPaid ? 'PREPAID' : `COLLECT ${rupees(amount)}`, 180, 28, {
    size: 11,
    isBold: true,
  });
  label.rule(38);
  label.code(trackingId, 24, 50, 1.9, 54);
  label.rule(124);

  label.write('Deliver to', 16, 140);
  label.write(buyer.name, 16, 157, {size: 14, isBold: true});
  label.write(buyer.street, 16, 173, {size: 11});
  label.write(`${buyer.city}, ${buyer.state}`, 16, 187, {size: 11});
  label.write(buyer.pin, 206, 187, {size: 20, isBold: true});
  label.rule(198);

  label.write('If undelivered, return to', 16, 213);
  label.write(shop.seller.profile.profile?.display_name ?? '', 16, 227, {size: 11, isBold: true});
  label.write(`${place.street}, ${place.city} ${place.pin}`, 16, 240);
  label.rule(250);

  label.write('Product', 16, 265, {isBold: true});
  label.write('Pieces', 244, 265, {isBold: true});
  lines.slice(0, 3).forEach(({listing, quantity}, row) => {
    label.write(cut(listing.product.title, 46), 16, 280 + 24 * row);
    label.write(`SKU ${listing.skuId}`, 16, 291 + 24 * row, {size: 7});
    label.write(String(quantity), 256, 280 + 24 * row);
  });
  label.rule(352);
  label.code(lines[0].orderId, 16, 362, 1.1, 34);
  label.write(`Weight ${kilogramsOf(shipment).toFixed(2)} kg`, 186, 376, {size: 11, isBold: true});
  label.write(`Packed ${dayText(dayjs())}`, 186, 392);
  return label.print();
}

/** What the courier signs for when the parcels are picked up. */
export function manifestOf(shipments: Shipment[], shop: Shop): File {
  const [{courier}] = shipments;
  const [place] = placesOf(shop);
  const page = sheet(420, 595);
  page.write(`Manifest: ${couriers[courier]}`, 16, 36, {size: 16, isBold: true});
  page.write(`${shop.seller.profile.profile?.display_name}, ${place.name}`, 16, 54, {size: 11});
  page.write(dayText(dayjs()), 336, 54, {size: 11});
  page.rule(64);
  const columns = ['Tracking ID', 'Order ID', 'Buyer', 'PIN code', 'Weight'];
  const rows = shipments.map(shipment => [
    shipment.trackingId,
    shipment.lines[0].orderId,
    cut(shipment.buyer.name, 22),
    shipment.buyer.pin,
    `${kilogramsOf(shipment).toFixed(2)} kg`,
  ]);
  [columns, ...rows].forEach((cells, row) =>
    cells.forEach((cell, column) =>
      page.write(cell, [16, 92, 168, 290, 352][column], 80 + 18 * row, {isBold: row === 0}),
    ),
  );
  page.rule(530);
  page.write(`${counted(shipments.length, 'parcel')} handed over`, 16, 548, {isBold: true});
  page.write('Signature of the courier', 290, 548);
  return page.print();
}
