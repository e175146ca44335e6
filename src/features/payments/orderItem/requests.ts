import {gql} from '@/runtime/graphql';
import {
  type PaymentsAppGetKestovaOffersDocument,
  type PaymentsTransactionBreakUpOrderItemDocument,
} from './requests.types';

/** How an order item's price becomes its payment. The fees are shown in the order given here. */
export const GET_BREAKUP: PaymentsTransactionBreakUpOrderItemDocument = gql`
  query Payments_TransactionBreakUp_OrderItem(
    $param: String
    $serviceType: String
    $settlementType: String
    $adviceId: String
    $settlementStatus: String
  ) {
    payments_getTransactionsBreakUp(
      param: $param
      serviceType: $serviceType
      settlementType: $settlementType
      adviceId: $adviceId
      settlementStatus: $settlementStatus
    ) {
      net_amount
      due_date
      settlement_type
      actions {
        action_text
        action_link
      }
      order_item_value {
        net_amount
        sale_amount {
          net_amount
          item_revenue
          customer_paid_shipping_revenue
        }
        total_offer {
          net_amount
          free_shipping_offer
          non_shipping_offer
        }
        my_share {
          net_amount
          free_shipping_offer
          non_shipping_offer
        }
      }
      offer_adjustments {
        net_amount
        discount_base_amount
        discount_on_mp_fees {
          net_amount
          actual_discount
          item_gst_rate
          gst_amount
        }
      }
      refund_amount
      tavigo
      reward_amount
      customer_shipping_amount
      customer_shipping_type
      is_ssc_equal_bsc
      pre_tax_bsc
      marketplace_fee {
        net_amount
        commission_fee
        kinnabo_marketing_fee
        collection_fee
        service_cancellation_charge
        fixed_fee
        fee_discount
        cancellation_fee
        installation_fee
        uninstallation_fee
        no_cost_emi_fee
        franchise_fee
        uninstallation_packaging_fee
        tech_visit_fee
        pick_and_pack_fee
        service_cancellation_fee
        customer_shipping_fee_amount
        reverse_shipping_fee
        forward_shipping_fee
      }
      taxes {
        net_amount
        gst {
          net_amount
          tax_details {
            net_amount
            fee_type
          }
        }
        tcs {
          net_amount
        }
        tds {
          net_amount
        }
      }
      input_gst_credits
      income_tax_credits
    }
  }
`;

/** The offers that made the item cheaper, and what each has cost the seller. */
export const GET_OFFERS: PaymentsAppGetKestovaOffersDocument = gql`
  query Payments_App_getKestovaOffers(
    $orderItemId: String
    $settlementStatus: String
    $startDate: String
    $endDate: String
    $paymentType: String
    $adviceId: String
  ) {
    payments_getOffers(
      orderItemId: $orderItemId
      settlementStatus: $settlementStatus
      startDate: $startDate
      endDate: $endDate
      paymentType: $paymentType
      adviceId: $adviceId
    ) {
      offers {
        offer_id
        description
        amount
      }
      total_amount
    }
  }
`;
