import {appLink, orderPath} from '../../addresses';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {runningOffersOn} from '../promotions/offers';
import {dayText} from '../../texts';
import {breakupOf, type Sale, send} from '../../shop/payments/breakup';
import {payoutsOf} from '../../shop/payments/payouts';

function saleOf(shop: Shop, itemId: string): {sale: Sale; day: string} {
  for (const {sales, day} of payoutsOf(shop)) {
    const sale = sales.find(known => known.itemId === itemId);
    if (sale) return {sale, day: dayText(day)};
  }
  throw new Error(`There is no order item ${itemId}`);
}

/** How an order item's price becomes its payment. */
export const breakups: Area = {
  rootFields: {
    payments_getTransactionsBreakUp({param}: {param: string}, {shop}: SellerCall) {
      const {sale, day} = saleOf(shop, param);
      return {
        ...(send(breakupOf(sale)) as object),
        due_date: day,
        settlement_type: sale.isPaid ? 'prepaid' : 'postpaid',
        actions: [
          {
            action_text: 'View Order Details',
            action_link: appLink(orderPath(sale.shipmentId)),
          },
        ],
      };
    },

    payments_getOffers({orderItemId}: {orderItemId: string}, {shop}: SellerCall) {
      const {sale} = saleOf(shop, orderItemId);
      if (sale.isReturned) throw new Error('Invoice is not present');
      const share = breakupOf(sale).order_item_value.my_share.net_amount;
      const [first, second] = runningOffersOn(shop, sale.product);
      const quarter = Math.round(share / 4);
      return {
        offers: share
          ? [
              {offer_id: first.offerId, description: first.tag, amount: (share - quarter) / 100},
              {offer_id: second.offerId, description: second.tag, amount: quarter / 100},
            ]
          : [],
        total_amount: share / 100,
      };
    },
  },

  schema: /* GraphQL */ `
    extend type Query {
      payments_getTransactionsBreakUp(
        param: String
        serviceType: String
        settlementType: String
        adviceId: String
        settlementStatus: String
      ): PaymentsBreakup
      payments_getOffers(
        orderItemId: String
        settlementStatus: String
        startDate: String
        endDate: String
        paymentType: String
        adviceId: String
      ): PaymentsOffers
    }
    type PaymentsOffers {
      offers: [PaymentsOffer!]
      total_amount: Float
    }
    type PaymentsOffer {
      offer_id: String!
      description: String
      amount: Float
    }
    type PaymentsBreakup {
      net_amount: Float
      due_date: String
      settlement_type: String
      actions: [PaymentsAction]
      order_item_value: PaymentsItemValue
      offer_adjustments: PaymentsAdjustments
      refund_amount: Float
      tavigo: Float
      reward_amount: Float
      customer_shipping_amount: Float
      customer_shipping_type: String
      is_ssc_equal_bsc: Boolean
      pre_tax_bsc: Float
      marketplace_fee: PaymentsFees
      taxes: PaymentsTaxes
      input_gst_credits: Float
      income_tax_credits: Float
    }
    type PaymentsAction {
      action_text: String
      action_link: String
    }
    type PaymentsItemValue {
      net_amount: Float
      sale_amount: PaymentsSaleAmount
      total_offer: PaymentsOfferShare
      my_share: PaymentsOfferShare
    }
    type PaymentsSaleAmount {
      net_amount: Float
      item_revenue: Float
      customer_paid_shipping_revenue: Float
    }
    type PaymentsOfferShare {
      net_amount: Float
      free_shipping_offer: Float
      non_shipping_offer: Float
    }
    type PaymentsAdjustments {
      net_amount: Float
      discount_base_amount: Float
      discount_on_mp_fees: PaymentsFeeDiscount
    }
    type PaymentsFeeDiscount {
      net_amount: Float
      actual_discount: Float
      item_gst_rate: Float
      gst_amount: Float
    }
    type PaymentsTaxes {
      net_amount: Float
      gst: PaymentsGst
      tcs: PaymentsNet
      tds: PaymentsNet
    }
    type PaymentsGst {
      net_amount: Float
      tax_details: [PaymentsTax!]
    }
    type PaymentsTax {
      net_amount: Float
      fee_type: String
    }
    type PaymentsNet {
      net_amount: Float
    }
    type PaymentsFees {
      net_amount: Float
      commission_fee: Float
      kinnabo_marketing_fee: Float
      collection_fee: Float
      service_cancellation_charge: Float
      fixed_fee: Float
      fee_discount: Float
      cancellation_fee: Float
      installation_fee: Float
      uninstallation_fee: Float
      no_cost_emi_fee: Float
      franchise_fee: Float
      uninstallation_packaging_fee: Float
      tech_visit_fee: Float
      pick_and_pack_fee: Float
      service_cancellation_fee: Float
      customer_shipping_fee_amount: Float
      reverse_shipping_fee: Float
      forward_shipping_fee: Float
    }
  `,
};
