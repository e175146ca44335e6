import {type Area} from '../../area';

const rupees = (amount: number) => Math.round(amount * 100) / 100;

/** How many of a hundred parcels go that far, and what share of the price that costs. */
const zones = {
  national: {split_percentage: 25, fees: 0.27},
  zonal: {split_percentage: 35, fees: 0.23},
  local: {split_percentage: 40, fees: 0.2},
};
type Zone = keyof typeof zones;
const zoneNames = Object.keys(zones) as Zone[];

/** Of a rupee of the price, on average. */
const keptShare = zoneNames.reduce(
  (sum, zone) => sum + (zones[zone].split_percentage / 100) * (1 - zones[zone].fees),
  0,
);

/** What a sale brings in on average: more where the parcel stays near. */
export const averageSettlement = (price: number) => ({
  settlement_value: rupees(price * keptShare),
  selling_price: price,
  hierarchy_message: 'Based on the orders for this product in the last 30 days',
  zone_level_splits: [
    {
      fulfilment_type: 'NON_OFS',
      fulfilment_message: 'Seller Fulfilled',
      order_share: 100,
      ...Object.fromEntries(
        zoneNames.map(zone => {
          const {split_percentage, fees} = zones[zone];
          return [zone, {split_percentage, settlement_value: rupees(price * (1 - fees))}];
        }),
      ),
    },
  ],
});

/** The fees of one sale, with the tax on each. */
function commissionOf(tag: Zone, price: number, isKinnabo: boolean) {
  const tax = 0.18;
  const taken = rupees(price * zones[tag].fees * (isKinnabo ? 0.8 : 1));
  const credits = {tcs_amount: rupees(price * 0.005), tds_amount: rupees(price * 0.001)};
  const withheld = credits.tcs_amount + credits.tds_amount;
  const total = (taken - withheld) / (1 + tax);
  const fees = [
    {name: 'commission_fee', display_name: 'Commission Fee', value: rupees(total * 0.4)},
    {name: 'fixed_fee', display_name: 'Fixed Fee', value: rupees(total * 0.1)},
    {name: 'shipping_fee', display_name: 'Shipping Fee', value: rupees(total * 0.5)},
  ];
  const gst = fees.map(({name, display_name, value}) => ({
    name,
    display_name: `GST on ${display_name}`,
    description: `GST on ${display_name}`,
    value: rupees(value * tax),
  }));
  const sum = (lines: {value: number}[]) => rupees(lines.reduce((all, {value}) => all + value, 0));
  // What rounding has left over.
  gst[0].value = rupees(gst[0].value + taken - withheld - sum(fees) - sum(gst));
  return {
    tag,
    order_item_value: price,
    shipping_charge_to_buyer: 0,
    settlement_value: rupees(price - taken),
    mp_fee: {net_amount: sum(fees), fee_break_up: fees},
    taxes: {
      net_amount: rupees(sum(gst) + withheld),
      gst: {net_amount: sum(gst), tax_break_up: gst},
      ...credits,
    },
  };
}

interface ListingQuestion {
  listing_id: string;
  selling_price?: number;
  /** Asks the other way round: which price brings in so much? */
  settlement_value?: number;
  partner_context?: string;
}

interface Calculation {
  partner_context?: string;
  entities: {osn: string; selling_price: number}[];
}

/** What a price would bring in, before it is accepted. */
export const settlement: Area = {
  rootFields: {
    getAverageSettlementPrice: ({listings}: {listings: ListingQuestion[]}) =>
      Object.fromEntries(
        listings.map(({listing_id, selling_price, settlement_value, partner_context}) => {
          const wanted = (settlement_value ?? 0) * (partner_context === 'kinnabo' ? 0.95 : 1);
          const price = selling_price ?? Math.round(wanted / keptShare);
          return [listing_id, averageSettlement(price)];
        }),
      ),

    metrics_calculateSettlement: ({partner_context, entities}: Calculation) =>
      entities.map(({osn, selling_price}) => ({
        osn,
        settlement_details: {
          selling_price,
          commissions: zoneNames.map(zone =>
            commissionOf(zone, selling_price, partner_context === 'kinnabo'),
          ),
        },
      })),
  },

  schema: /* GraphQL */ `
    extend type Query {
      getAverageSettlementPrice(
        zorbel_tier: String
        listings: [OptionalInputParams]
        new_reverse_api: Boolean
      ): JSON
      metrics_calculateSettlement(
        partner_context: String
        entities: [SelltementCalculatorArgsItem]
        fetch_new_settlement: Boolean
      ): [SettlementCalculation!]
    }
    input OptionalInputParams {
      listing_id: String!
      selling_price: Float
      settlement_value: Float
      type: String
      partner_context: String
    }
    input SelltementCalculatorArgsItem {
      selling_price: Float!
      isSurelane: Boolean
      payment_type: String
      drop_shipped: Boolean
      shipping_charge_local: Float
      shipping_charge_zonal: Float
      shipping_charge_national: Float
      hsn: String
      service_profile: String
      weight: Float
      height: Float
      breadth: Float
      length: Float
      group_name: String
      vertical: String
      zorbel_tier: String
      osn: String
      date: String
      packages: [SettlementPackage!]
    }
    input SettlementPackage {
      length: Float
      breadth: Float
      height: Float
      weight: Float
    }
    type SettlementCalculation {
      error: String
      osn: String
      settlement_details: SettlementDetails
    }
    type SettlementDetails {
      selling_price: Float
      commissions: [SettlementOfZone!]
    }
    type SettlementOfZone {
      tag: String
      order_item_value: Float
      settlement_value: Float
      shipping_charge_to_buyer: Float
      total_settlement_value: Float
      input_tds_credits: Float
      input_credits: SettlementCredits
      mp_fee: SettlementFees
      taxes: SettlementTaxes
    }
    type SettlementCredits {
      input_gst_credits: Float
      input_tcs_credits: Float
      input_tds_credits: Float
      total_input_credits: Float
    }
    type SettlementFees {
      net_amount: Float
      fee_break_up: [SettlementLine!]
    }
    type SettlementTaxes {
      net_amount: Float
      gst: SettlementGst
      tcs_amount: Float
      tds_amount: Float
    }
    type SettlementGst {
      net_amount: Float
      tax_break_up: [SettlementLine!]
    }
    type SettlementLine {
      name: String
      display_name: String
      description: String
      value: Float
    }
  `,
};
