// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {
  type OptionalInputParams,
  type SelltementCalculatorArgsItem,
} from '@/runtime/graphql/inputs.types';

export type SettlementsCalculatorWebGetAverageSettlementPriceDocument = TypedDocumentNode<
  {getAverageSettlementPrice: unknown},
  {
    zorbel_tier?: string | null;
    listings?: Array<OptionalInputParams | null> | null;
    new_reverse_api?: boolean | null;
  }
>;

export type SellerAppPriceRecoSettlementDataDocument = TypedDocumentNode<
  {
    metrics_calculateSettlement: Array<{
      error: string | null;
      osn: string | null;
      settlement_details: {
        selling_price: number | null;
        commissions: SettlementOfZone[] | null;
      } | null;
    }> | null;
  },
  {
    partnerContext?: string | null;
    entities?: Array<SelltementCalculatorArgsItem | null> | null;
    fetch_new_settlement?: boolean | null;
  }
>;

export type SettlementOfZone = {
  tag: string | null;
  order_item_value: number | null;
  settlement_value: number | null;
  shipping_charge_to_buyer: number | null;
  total_settlement_value: number | null;
  input_tds_credits: number | null;
  input_credits: {
    input_gst_credits: number | null;
    input_tcs_credits: number | null;
    input_tds_credits: number | null;
    total_input_credits: number | null;
  } | null;
  mp_fee: {net_amount: number | null; fee_break_up: SettlementLine[] | null} | null;
  taxes: {
    net_amount: number | null;
    gst: {net_amount: number | null; tax_break_up: SettlementLine[] | null} | null;
    tcs_amount: number | null;
    tds_amount: number | null;
  } | null;
};

export type SettlementLine = {
  name: string | null;
  display_name: string | null;
  description: string | null;
  value: number | null;
};
