/*
 * Lays out a payment's breakup as a column of cards, from the order item's value down to the bank
 * settlement. Amounts made of parts pass through a normalize function into the sections of a
 * SectionCard, while single amounts get a SectionHeader alone. Cards depend on their own fields,
 * so a breakup with gaps still draws the rest. Amounts are shown as they came; nothing is added up
 * here.
 */
import {TextType, Text} from '@/ui/text';
import {orvantaPalette} from '@/ui/theme';
import {PaymentCard} from '../shared/PaymentCard';
import {AdjustmentPlaceholder} from './AdjustmentPlaceholder';
import {BankSettlement} from './BankSettlement';
import {type OffersQuestion} from './KestovaOffers';
import {OrderItemSection} from './OrderItemSection';
import {SectionCard} from './SectionCard';
import {SectionHeader} from './SectionHeader';
import {
  type Breakup,
  getOfferAdjustmentVisibility,
  normalizeMpFeesData,
  normalizeOfferAdjustments,
  normalizeTaxesData,
} from './sections';

const REBATE_INFO =
  'Payout of MP fee rebates for the seller incentive program. These are reversals of MP fees charged to you on applicable orders';

interface BreakupSectionsProps {
  breakup: Breakup;
  /**
   * Handed on for the query in the offers drawer; offerId decides whether that drawer starts open.
   */
  offers: OffersQuestion;
  offerId?: string;
  /** The order item's value stays open for a seller who comes back from an offer. */
  isHeldOpen: boolean;
}

/** Every amount between the price and the bank. */
export function BreakupSections({breakup, offers, offerId, isHeldOpen}: BreakupSectionsProps) {
  const {order_item_value, marketplace_fee, taxes, offer_adjustments} = breakup;
  // One flag rules both the notice at the top and the Offer Adjustments card. The card also needs
  // offer_adjustments itself.
  const hasAdjustments = getOfferAdjustmentVisibility(breakup);
  // Labels serve as React keys, so they must differ. A refund of -250 gets a card, one of 0 or a
  // missing one doesn't. Add-ons without a customer_shipping_type count as 0, which hides them
  // even if customer_shipping_amount is set.
  const singles = [
    {label: 'Refund Amount', amount: breakup.refund_amount},
    {label: 'Tavigo', amount: breakup.tavigo},
    {label: 'MP Fee Rebate', amount: breakup.reward_amount, infoMessage: REBATE_INFO},
    {
      label: 'Customer Add-ons Amount',
      amount: breakup.customer_shipping_type ? breakup.customer_shipping_amount : 0,
    },
  ];
  // The test with !! turns a 0 into false, as React Native can't draw a bare number outside a
  // Text. In the shipping caption a missing pre_tax_bsc reads as +0. isComplete is set for Offer
  // Adjustments alone and travels through SectionCard to its SubSections.
  return (
    <>
      {hasAdjustments && <AdjustmentPlaceholder />}
      <Text type={TextType.SUBHEAD} style={{marginVertical: 12, textAlign: 'center'}}>
        Transaction Details
      </Text>
      {order_item_value && (
        <OrderItemSection
          orderItem={order_item_value}
          offers={offers}
          offerId={offerId}
          isHeldOpen={isHeldOpen}
        />
      )}
      {singles.map(
        ({label, amount, infoMessage}) =>
          !!amount && (
            <PaymentCard key={label}>
              <SectionHeader
                headerText={label}
                amount={amount}
                type={TextType.SUBHEAD}
                infoMessage={infoMessage}
              />
            </PaymentCard>
          ),
      )}
      {marketplace_fee && (
        <SectionCard
          headerText="MP Fees"
          amount={marketplace_fee.net_amount}
          name="Mp Fees Section"
          sections={normalizeMpFeesData(marketplace_fee)}>
          {breakup.is_ssc_equal_bsc && (
            <Text type={TextType.CAPTION} color={orvantaPalette.BLACK_MED}>
              Shipping neutral order. Pre-GST customer shipping: +{breakup.pre_tax_bsc ?? 0}
            </Text>
          )}
        </SectionCard>
      )}
      {taxes && (
        <SectionCard
          headerText="Taxes"
          amount={taxes.net_amount}
          name="Taxes Section"
          sections={normalizeTaxesData(taxes)}
        />
      )}
      {hasAdjustments && offer_adjustments && (
        <SectionCard
          headerText="Offer Adjustments"
          amount={offer_adjustments.net_amount}
          name="GST Offer Adjustment Section"
          sections={normalizeOfferAdjustments(offer_adjustments)}
          isComplete
        />
      )}
      <BankSettlement breakup={breakup} />
    </>
  );
}
