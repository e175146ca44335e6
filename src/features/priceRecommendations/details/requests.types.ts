// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type OptionalInputParams = {
  listing_id: string;
  selling_price?: number | null | undefined;
  settlement_value?: number | null | undefined;
  type?: string | null | undefined;
  partner_context?: string | null | undefined;
};

export type SelltementCalculatorArgsItem = {
  selling_price: number;
  isSurelane?: boolean | null | undefined;
  payment_type?: string | null | undefined;
  drop_shipped?: boolean | null | undefined;
  shipping_charge_local?: number | null | undefined;
  shipping_charge_zonal?: number | null | undefined;
  shipping_charge_national?: number | null | undefined;
  hsn?: string | null | undefined;
  service_profile?: string | null | undefined;
  weight?: number | null | undefined;
  height?: number | null | undefined;
  breadth?: number | null | undefined;
  length?: number | null | undefined;
  group_name?: string | null | undefined;
  vertical?: string | null | undefined;
  zorbel_tier?: string | null | undefined;
  osn?: string | null | undefined;
  date?: string | null | undefined;
  packages?: Array<SettlementPackage> | null | undefined;
};

export type SettlementPackage = {
  length?: number | null | undefined;
  breadth?: number | null | undefined;
  height?: number | null | undefined;
  weight?: number | null | undefined;
};

export type SettlementsCalculatorWebGetAverageSettlementPriceQueryVariables = {
  zorbel_tier?: string | null | undefined;
  listings?: Array<OptionalInputParams | null | undefined> | null | undefined;
  new_reverse_api?: boolean | null | undefined;
};

export type SettlementsCalculatorWebGetAverageSettlementPriceQuery = {
  getAverageSettlementPrice: unknown;
};

export type SellerAppPriceRecoSettlementDataQueryVariables = {
  partnerContext?: string | null | undefined;
  entities?: Array<SelltementCalculatorArgsItem | null | undefined> | null | undefined;
  fetch_new_settlement?: boolean | null | undefined;
};

export type SellerAppPriceRecoSettlementDataQuery = {
  metrics_calculateSettlement: Array<{
    settlement_details: {commissions: Array<SettlementOfZone> | null} | null;
  }> | null;
};

export type SettlementOfZone = {
  tag: string | null;
  order_item_value: number | null;
  settlement_value: number | null;
  shipping_charge_to_buyer: number | null;
  mp_fee: {fee_break_up: Array<SettlementLine> | null} | null;
  taxes: {
    tcs_amount: number | null;
    tds_amount: number | null;
    gst: {tax_break_up: Array<SettlementLine> | null} | null;
  } | null;
};

export type SettlementLine = {
  name: string | null;
  display_name: string | null;
  description: string | null;
  value: number | null;
};

export type SettlementsCalculatorWebGetAverageSettlementPriceDocument = TypedDocumentNode<
  SettlementsCalculatorWebGetAverageSettlementPriceQuery,
  SettlementsCalculatorWebGetAverageSettlementPriceQueryVariables
>;

export type SellerAppPriceRecoSettlementDataDocument = TypedDocumentNode<
  SellerAppPriceRecoSettlementDataQuery,
  SellerAppPriceRecoSettlementDataQueryVariables
>;
