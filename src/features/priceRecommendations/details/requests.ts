import {type AverageSettlement} from '@/kits/recommendations';
import {type PartnerContext} from '@/kits/settlement';
import {gql, query} from '@/runtime/graphql';
import {
  type OptionalInputParams,
  type SelltementCalculatorArgsItem,
} from '@/runtime/graphql/inputs.types';
import {type RequestResult} from '@/runtime/net';
import {
  type SellerAppPriceRecoSettlementDataDocument,
  type SettlementsCalculatorWebGetAverageSettlementPriceDocument,
  type SettlementOfZone,
} from './requests.types';

/** What a price brings in on average, or which price brings in so much. */
const GET_AVERAGE_SETTLEMENT_PRICE: SettlementsCalculatorWebGetAverageSettlementPriceDocument = gql`
  query settlements_calculator_web_getAverageSettlementPrice(
    $zorbel_tier: String
    $listings: [OptionalInputParams]
    $new_reverse_api: Boolean
  ) {
    getAverageSettlementPrice(
      zorbel_tier: $zorbel_tier
      listings: $listings
      new_reverse_api: $new_reverse_api
    )
  }
`;

const CALCULATE_SETTLEMENT: SellerAppPriceRecoSettlementDataDocument = gql`
  query SellerAppPriceRecoSettlementData(
    $partnerContext: String
    $entities: [SelltementCalculatorArgsItem]
    $fetch_new_settlement: Boolean
  ) {
    metrics_calculateSettlement(
      partner_context: $partnerContext
      entities: $entities
      fetch_new_settlement: $fetch_new_settlement
    ) {
      error
      osn
      settlement_details {
        selling_price
        commissions {
          ...SettlementOfZone
        }
      }
    }
  }
  fragment SettlementOfZone on SettlementOfZone {
    tag
    order_item_value
    settlement_value
    shipping_charge_to_buyer
    total_settlement_value
    input_tds_credits
    input_credits {
      input_gst_credits
      input_tcs_credits
      input_tds_credits
      total_input_credits
    }
    mp_fee {
      net_amount
      fee_break_up {
        ...SettlementLine
      }
    }
    taxes {
      net_amount
      gst {
        net_amount
        tax_break_up {
          ...SettlementLine
        }
      }
      tcs_amount
      tds_amount
    }
  }
  fragment SettlementLine on SettlementLine {
    name
    display_name
    description
    value
  }
`;

/** Nothing for no question, and where the server knows no answer. */
export async function fetchAverageSettlement(
  zorbel_tier: string,
  listing: OptionalInputParams | null,
): Promise<RequestResult<AverageSettlement | null>> {
  if (!listing) return {data: null};
  const new_reverse_api = listing.type === 'reverse' || undefined;
  const variables = {zorbel_tier, listings: [listing], new_reverse_api};
  const {data, error} = await query(GET_AVERAGE_SETTLEMENT_PRICE, variables);
  if (error) return {error};
  const answers = data.getAverageSettlementPrice as Record<string, AverageSettlement> | null;
  return {data: answers?.[listing.listing_id] ?? null};
}

/** What a sale brings in, for each zone that the parcel may go to. */
export async function fetchSettlement(
  partnerContext: PartnerContext,
  entity: SelltementCalculatorArgsItem | null,
): Promise<RequestResult<SettlementOfZone[] | null>> {
  if (!entity) return {data: null};
  const date = new Date().toISOString().slice(0, 19).replace('T', ' ');
  const variables = {partnerContext, entities: [{...entity, date}], fetch_new_settlement: true};
  const {data, error} = await query(CALCULATE_SETTLEMENT, variables);
  if (error) return {error};
  return {data: data.metrics_calculateSettlement?.[0]?.settlement_details?.commissions ?? null};
}
