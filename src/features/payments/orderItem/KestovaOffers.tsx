/*
 * Fetches the offers on an order item and lists them with their amounts and a total, inside the
 * drawer of OrderItemSection. The question fills the query and also supplies the way back. A press
 * on an offer closes the drawer, then opens the offer's page with a link that returns to this
 * breakup.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useGQLQuery} from '@/runtime/graphql';
import {appLink, deeplinkOpener} from '@/runtime/links';
import {Loader} from '@/ui/display';
import {counted, rupees} from '@/ui/format';
import {ChevronRightIcon} from '@/ui/icons';
import {Container, Row} from '@/ui/layout';
import {EmptyList} from '@/ui/lists';
import {OverlayTitle} from '@/ui/overlays';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {AmountLine} from '../shared/AmountLine';
import {GET_OFFERS} from './requests';
import {withArguments} from './withArguments';

/** The order item, and the payment that it belongs to. */
export interface OffersQuestion {
  orderItemId: string;
  adviceId: string;
  settlementType: string;
  settlementStatus: string;
  startDate: string;
  endDate: string;
  /** Leads back to the breakup. */
  actionLink: string;
}

/**
 * Keyed by the exact error text; any other wording gets the general message.
 */
const failures: Record<string, string> = {
  'Offer details is not present': 'Offer details are not present for this order',
  'Invoice is not present': 'Invoice details are not present for this order',
};

/** To the offer, which leads back to this drawer. */
function offerLink(offerId: string, question: OffersQuestion): string {
  const {actionLink, settlementStatus, startDate, endDate} = question;
  // A link within a link: this inner one leads back and travels as a parameter of the outer one.
  // It carries offerId because OrderItemSection opens its drawer when given one. Empty dates are
  // left out, as spreading an empty value adds no key.
  const deepLinkUrl = appLink('payments/transactions/detail/orderItem', {
    source: 'promotions',
    actionLink,
    offerId,
    context: settlementStatus,
    ...(startDate && {startDate}),
    ...(endDate && {endDate}),
  });
  return appLink('promotions/detail', {offerId, deepLinkUrl});
}

interface KestovaOffersProps {
  question: OffersQuestion;
  /** The drawer must be gone before another screen opens. */
  onLeave: () => void;
}

/** The offers on an order item, and what each has cost the seller. */
export function KestovaOffers({question, onLeave}: KestovaOffersProps) {
  // Built once on mounting, so the document stays the same object through later renders. A
  // different question reaches the query only with a new mount. The settlement type is passed
  // under the name paymentType as well.
  const [document] = useState(() =>
    withArguments(GET_OFFERS, {...question, paymentType: question.settlementType}),
  );
  // With no-cache the reply is neither taken from the query cache nor stored there, so amounts
  // from an earlier opening aren't reused.
  const [{loading, data, error}] = useGQLQuery(document, {fetchPolicy: 'no-cache'});

  if (loading) {
    return (
      <View style={styles.loader}>
        <Loader />
      </View>
    );
  }
  // An error that comes with data is passed over, and the offers received are shown.
  if (error && !data) {
    return <EmptyList message={failures[error.message] ?? 'Failed to fetch offer details'} />;
  }
  // The empty object lets a reply without payments_getOffers end in the same message as an empty
  // list.
  const {offers, total_amount} = data?.payments_getOffers ?? {};
  if (!offers?.length) return <EmptyList message="No Offer was applied on this product" />;

  const openOffer = (offerId: string) => {
    onLeave();
    void deeplinkOpener({deeplink: offerLink(offerId, question)});
  };
  // The total is the reply's total_amount, not a sum of the rows. An offer without a description
  // is listed as "Offer", so there is still something to press.
  return (
    <Container scrollable>
      <OverlayTitle type={TextType.SUBHEAD}>
        {counted(offers.length, 'Offer')} applied on this product
      </OverlayTitle>
      <View style={styles.offers}>
        {offers.map(({offer_id, description, amount}, position) => (
          <Row key={position} justify="space-between" spacing={8} style={styles.line}>
            <LinkText style={styles.offer} onPress={() => openOffer(offer_id)}>
              {description || 'Offer'} <ChevronRightIcon size={20} color={OvColors.Blue} />
            </LinkText>
            <Text>{rupees(amount)}</Text>
          </Row>
        ))}
      </View>
      <AmountLine fontWeight="bold" label="Total" amount={rupees(total_amount)} />
    </Container>
  );
}

const styles = StyleSheet.create({
  loader: {height: 60, justifyContent: 'center'},
  offers: {
    marginTop: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
  },
  line: {minHeight: 44},
  offer: {flexShrink: 1, maxWidth: 300, textDecorationLine: 'none'},
});
