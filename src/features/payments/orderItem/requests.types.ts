// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type PaymentsTransactionBreakUpOrderItemDocument = TypedDocumentNode<
  {
    payments_getTransactionsBreakUp: {
      net_amount: number | null;
      due_date: string | null;
      settlement_type: string | null;
      actions: Array<{action_text: string | null; action_link: string | null} | null> | null;
      order_item_value: {
        net_amount: number | null;
        sale_amount: {
          net_amount: number | null;
          item_revenue: number | null;
          customer_paid_shipping_revenue: number | null;
        } | null;
        total_offer: {
          net_amount: number | null;
          free_shipping_offer: number | null;
          non_shipping_offer: number | null;
        } | null;
        my_share: {
          net_amount: number | null;
          free_shipping_offer: number | null;
          non_shipping_offer: number | null;
        } | null;
      } | null;
      offer_adjustments: {
        net_amount: number | null;
        discount_base_amount: number | null;
        discount_on_mp_fees: {
          net_amount: number | null;
          actual_discount: number | null;
          item_gst_rate: number | null;
          gst_amount: number | null;
        } | null;
      } | null;
      refund_amount: number | null;
      tavigo: number | null;
      reward_amount: number | null;
      customer_shipping_amount: number | null;
      customer_shipping_type: string | null;
      is_ssc_equal_bsc: boolean | null;
      pre_tax_bsc: number | null;
      marketplace_fee: {
        net_amount: number | null;
        commission_fee: number | null;
        kinnabo_marketing_fee: number | null;
        collection_fee: number | null;
        service_cancellation_charge: number | null;
        fixed_fee: number | null;
        fee_discount: number | null;
        cancellation_fee: number | null;
        installation_fee: number | null;
        uninstallation_fee: number | null;
        no_cost_emi_fee: number | null;
        franchise_fee: number | null;
        uninstallation_packaging_fee: number | null;
        tech_visit_fee: number | null;
        pick_and_pack_fee: number | null;
        service_cancellation_fee: number | null;
        customer_shipping_fee_amount: number | null;
        reverse_shipping_fee: number | null;
        forward_shipping_fee: number | null;
      } | null;
      taxes: {
        net_amount: number | null;
        gst: {
          net_amount: number | null;
          tax_details: Array<{net_amount: number | null; fee_type: string | null}> | null;
        } | null;
        tcs: {net_amount: number | null} | null;
        tds: {net_amount: number | null} | null;
      } | null;
      input_gst_credits: number | null;
      income_tax_credits: number | null;
    } | null;
  },
  {
    param?: string | null;
    serviceType?: string | null;
    settlementType?: string | null;
    adviceId?: string | null;
    settlementStatus?: string | null;
  }
>;

export type PaymentsAppGetKestovaOffersDocument = TypedDocumentNode<
  {
    payments_getOffers: {
      offers: Array<{offer_id: string; description: string | null; amount: number | null}> | null;
      total_amount: number | null;
    } | null;
  },
  {
    orderItemId?: string | null;
    settlementStatus?: string | null;
    startDate?: string | null;
    endDate?: string | null;
    paymentType?: string | null;
    adviceId?: string | null;
  }
>;
