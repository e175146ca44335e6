/*
 * Draws a payment card on which the title, the card and each amount can lead to a list of
 * transactions. wayTo turns a link into a press handler, or into undefined where there is no link.
 * A press first reports to analytics, then opens the list with the link as its parameter.
 */
import {Fragment} from 'react';
import {StyleSheet} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {DividerComponent} from '@/ui/display';
import {rupees} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {Column, PressableRow} from '@/ui/layout';
import {PressableText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {PaymentCard} from '../shared/PaymentCard';
import {readPaymentLink} from '../shared/paymentLink';
import {type AmountDetail, type OverviewDetail} from './requests';
import {targets, tracker} from './targets';

/** One payment with its amounts. Each amount, and the card itself, may lead to its transactions. */
export function OverviewCard({data}: {data: OverviewDetail}) {
  const [, {goToPayments}] = useAppNavigator();
  const wayTo = (link?: string | null) => {
    // Undefined, rather than a handler that does nothing, tells AmountRow to leave out its arrow.
    if (!link) return undefined;
    return () => {
      // The link is parsed at the press, and just for the report; the list receives the link
      // itself.
      const {query, settlementType} = readPaymentLink(link);
      // Upper case makes one target of spellings that differ in case. A context "paid" with a
      // settlement type "x" reports "Transactions_PAID_x".
      const context = (query.context ?? '').toUpperCase();
      tracker.target(`${targets.TRANSACTIONS}_${context}_${settlementType}`).click();
      goToPayments({screen: 'TransactionsList', params: {actionLink: link}});
    };
  };

  // A missing list counts as empty. Dividers appear from two amounts on, one above each; a single
  // amount stands without.
  const amounts = data.amount_details ?? [];
  const open = wayTo(data.action_link);
  return (
    // For a screen reader the card as one link would hide those in it; the title opens it there.
    <PaymentCard role={undefined} accessible={false} tabIndex={-1} onPress={open}>
      <PressableText role="link" type={TextType.SUBTITLE} style={styles.title} onPress={open}>
        {data.title}
      </PressableText>
      <Text>{data.primary_description}</Text>
      {data.secondary_description ? (
        <Text type={TextType.TITLE} style={styles.bold}>
          {data.secondary_description}
        </Text>
      ) : null}
      <Text type={TextType.CAPTION} color={OvColors.BlackLight}>
        {data.message}
      </Text>
      {amounts.map((amount, position) => (
        <Fragment key={position}>
          {amounts.length > 1 && <DividerComponent />}
          <AmountRow amount={amount} onPress={wayTo(amount.action_link)} />
        </Fragment>
      ))}
    </PaymentCard>
  );
}

/**
 * Without onPress the row keeps its height and amount but shows no arrow, so it doesn't promise a
 * way on.
 */
const AmountRow = ({amount, onPress}: {amount: AmountDetail; onPress?: () => void}) => (
  <PressableRow justify="space-between" spacing={8} onPress={onPress} style={styles.amount}>
    <Column flex={1}>
      <Text>
        {amount.title} <Text color={OvColors.OrangeLight}>{amount.label}</Text>
      </Text>
      <Text type={TextType.SUBHEAD} style={styles.bold}>
        {rupees(amount.value)}
      </Text>
    </Column>
    {onPress && <ChevronRight size={16} />}
  </PressableRow>
);

const styles = StyleSheet.create({
  title: {marginBottom: 4, fontWeight: '600'},
  bold: {fontWeight: '600'},
  amount: {minHeight: 44},
});
