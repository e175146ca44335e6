import {type Shipment} from '@/runtime/graphql/inputs.types';
import {getDateString} from '@/ui/format';
import {type OtcPackage, piecesIn} from './otcPackages';
import {type InvoiceItem} from './requests';

export interface Size {
  /** Lengths are in centimetres. */
  length: number;
  breadth: number;
  height: number;
  weight: number;
}

/** The measures of the package as the seller typed them. */
export type TypedSize = Record<keyof Size, string>;

export function sizeOf(typed: TypedSize): Size {
  const measured = (text: string) => parseFloat(text) || 0;
  return {
    length: measured(typed.length),
    breadth: measured(typed.breadth),
    height: measured(typed.height),
    weight: measured(typed.weight),
  };
}

interface Packed {
  shipmentId: string;
  subShipmentId: string;
  size: TypedSize;
  lines: InvoiceItem[];
  serialNumbersOf: (line: InvoiceItem) => string[];
  medicines: {line: InvoiceItem; packages: OtcPackage[]}[];
}

/** All that the seller has declared, as the server takes it. */
export const packedShipment = ({
  shipmentId,
  subShipmentId,
  size,
  lines,
  serialNumbersOf,
  medicines,
}: Packed): Shipment => ({
  id: shipmentId,
  dimensions: [{...sizeOf(size), external_sub_shipment_id: subShipmentId}],
  ignore_warning: false,
  invoice: {items: lines.map(({quantity, order_item_id}) => ({quantity, order_item_id}))},
  otc_compliance_items: medicines.flatMap(({line, packages}) =>
    packages.map(pack => ({
      order_item_id: line.order_item_id,
      otc_compliance_values: {
        batch_number: pack.batch_number,
        manufacturer_name: pack.manufacturer_name,
        expiry_date: pack.expiry_date ? getDateString(pack.expiry_date) : null,
        quantity: piecesIn(pack) || 0,
      },
    })),
  ),
  serialized_items: lines.map(line => ({
    order_item_id: line.order_item_id,
    serial_numbers: serialNumbersOf(line),
  })),
});
