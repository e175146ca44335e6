import dayjs from 'dayjs';
import {type Area, type SellerCall} from '../../area';
import {type Size} from '../../shop/products/product';
import {dayText} from '../../texts';
import {listingReply} from './replies';
import {shipmentWith} from '../../shop/orders';
import {advance, kilogramsOf, type Line, type Shipment} from '../../shop/shipment';

const subShipmentId = ({id}: Shipment) => `${id}-1`;

interface Checked {
  external_shipment_id: string;
  /** Weights are in grams here. */
  sub_shipments: {external_sub_shipment_id: string; dimensions: Size}[];
}

interface Packed {
  id: string;
  dimensions: Size[];
  serialized_items: {order_item_id: string; serial_numbers: string[]}[];
  otc_compliance_items: {order_item_id: string; otc_compliance_values: {quantity: number}}[];
}

/** Why a line cannot leave as it was packed. */
function problemOf({listing, itemId, quantity}: Line, packed: Packed): string | undefined {
  const {product} = listing;
  const numbers = packed.serialized_items.find(item => item.order_item_id === itemId);
  if (product.serialNumbers && !numbers?.serial_numbers[0]) return 'Please enter the IMEI number';
  const batches = packed.otc_compliance_items.filter(item => item.order_item_id === itemId);
  const declared = batches.reduce((sum, item) => sum + item.otc_compliance_values.quantity, 0);
  if (product.isMedicine && declared !== quantity) {
    return `Please declare the batches of all ${quantity} pieces of ${product.title}`;
  }
  return undefined;
}

/** What the seller declares before a shipment gets its label. */
export const packing: Area = {
  sellerRoutes: {
    'GET /orders/shipments/:id/invoice_info'(call: SellerCall) {
      const {lines, phase} = shipmentWith(call.shop, 'id', call.params.id);
      return {
        invoice_date_upper_limit: dayText(dayjs()),
        orders_invoicing_info: lines.map(({itemId, listing, quantity}) => ({
          primary_item: {
            order_item_id: itemId,
            quantity,
            serial_number_count: (listing.product.serialNumbers ?? 0) * quantity,
            listing: listingReply(listing, call),
          },
        })),
        dynamic_widgets: {
          errors: phase === 'toPack' ? [] : [{message: 'This shipment has its label already'}],
        },
      };
    },
  },

  rootFields: {
    tkr_getPharmaOtcDetails: ({shipmentIds}: {shipmentIds: string[]}, {shop}: SellerCall) => ({
      otc_details: shipmentIds.flatMap(id => {
        const medicines = shipmentWith(shop, 'id', id).lines.filter(
          line => line.listing.product.isMedicine,
        );
        return {
          shipment_id: id,
          otc_order_item_ids: medicines.map(({itemId}) => itemId),
          mandatory_fields: ['batch_no', 'manufacturer_name', 'expiry_date', 'quantity'],
          otc: medicines.length > 0,
        };
      }),
    }),

    orders_getShipmentDetails({shipmentId}: {shipmentId: string}, {shop}: SellerCall) {
      const shipment = shipmentWith(shop, 'id', shipmentId);
      const packages = shipment.lines.map(({listing}) => ({
        label: listing.product.box && 'Usual box',
        dimensions: listing.product.box,
      }));
      const sub_shipments = [{external_sub_shipment_id: subShipmentId(shipment), packages}];
      return {enriched_data: [{view: {sub_shipments}}]};
    },

    tkr_vellocValidation: ({shipments}: {shipments: Checked[]}, {shop}: SellerCall) => ({
      shipments: shipments.map(({external_shipment_id, sub_shipments}) => {
        const kilograms = kilogramsOf(shipmentWith(shop, 'id', external_shipment_id));
        const isTooHeavy = ({dimensions}: {dimensions: Size}) =>
          dimensions.weight / 1000 > kilograms * 3;
        return {
          external_shipment_id,
          disable_pack: sub_shipments.some(isTooHeavy),
          sub_shipments: sub_shipments.map(checked => ({
            external_sub_shipment_id: checked.external_sub_shipment_id,
            error_level: isTooHeavy(checked) ? 'ERROR' : 'NONE',
            message: isTooHeavy(checked)
              ? 'The weight is too high for these products. Please weigh the package again.'
              : '',
            disable_pack: isTooHeavy(checked),
          })),
        };
      }),
    }),

    tkr_packOrdersV3: ({shipments}: {shipments: Packed[]}, {shop}: SellerCall) => ({
      statuses: shipments.map(packed => {
        const shipment = shipmentWith(shop, 'id', packed.id);
        const [problem] = shipment.lines.flatMap(line => problemOf(line, packed) ?? []);
        if (!problem) advance(shipment, 'toPack', 'packed');
        return {
          shipment_id: packed.id,
          external_shipment_id: packed.id,
          status: problem ? 'failure' : 'success',
          failure_reason: problem,
        };
      }),
    }),
  },

  schema: /* GraphQL */ `
    extend type Query {
      tkr_getPharmaOtcDetails(shipmentIds: [String]): OrdersOtc
      orders_getShipmentDetails(shipmentId: String): OrdersShipmentDetails
      tkr_vellocValidation(shipments: [VellocValidationShipments]): OrdersSizeCheck
    }
    extend type Mutation {
      tkr_packOrdersV3(shipments: [Shipment], vrnLiteEnabled: Boolean): OrdersPacked
    }

    type OrdersOtc {
      otc_details: [OrdersOtcDetails!]
    }
    type OrdersOtcDetails {
      shipment_id: String
      otc_order_item_ids: [String!]
      mandatory_fields: [String!]
      otc: Boolean
    }

    type OrdersShipmentDetails {
      enriched_data: [OrdersShipment!]
    }
    type OrdersShipment {
      view: OrdersShipmentView
    }
    type OrdersShipmentView {
      sub_shipments: [OrdersSubShipment!]
    }
    type OrdersSubShipment {
      external_sub_shipment_id: String
      packages: [OrdersPackage!]
    }
    type OrdersPackage {
      label: String
      dimensions: OrdersPackageSize
    }
    type OrdersPackageSize {
      length: Float
      breadth: Float
      height: Float
      weight: Float
    }

    type OrdersSizeCheck {
      shipments: [OrdersCheckedShipment!]
    }
    type OrdersCheckedShipment {
      external_shipment_id: String
      disable_pack: Boolean
      sub_shipments: [OrdersSizeVerdict!]
    }
    type OrdersSizeVerdict {
      external_sub_shipment_id: String
      error_level: String
      message: String
      anomaly_type: String
      suggested_dimensions: OrdersPackageSize
      disable_pack: Boolean
    }
    input VellocValidationShipments {
      external_shipment_id: String
      sub_shipments: [VellocSubShipment]
    }
    input VellocSubShipment {
      external_sub_shipment_id: String
      dimensions: PackageSizeInput
    }
    input PackageSizeInput {
      length: Float
      breadth: Float
      height: Float
      weight: Float
    }

    type OrdersPacked {
      statuses: [OrdersPackStatus!]
    }
    type OrdersPackStatus {
      shipment_id: String
      external_shipment_id: String
      status: String
      failure_reason: String
      error_code: String
    }
    input Shipment {
      id: String!
      dimensions: [PackedSize!]!
      ignore_warning: Boolean!
      invoice: Invoice!
      otc_compliance_items: [OtcComplianceItem!]!
      serialized_items: [SerializedItem!]!
    }
    input PackedSize {
      length: Float!
      breadth: Float!
      height: Float!
      weight: Float!
      external_sub_shipment_id: String!
    }
    input Invoice {
      items: [InvoiceItem!]!
    }
    input InvoiceItem {
      quantity: Int
      order_item_id: String!
    }
    input OtcComplianceItem {
      order_item_id: String!
      otc_compliance_values: OtcComplianceValues!
    }
    input OtcComplianceValues {
      batch_number: String!
      manufacturer_name: String!
      expiry_date: String
      quantity: Float!
    }
    input SerializedItem {
      order_item_id: String!
      serial_numbers: [String!]!
    }
  `,
};
