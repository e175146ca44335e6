import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {useAppNavigator} from '@/shell/navigation';
import {DividerComponent} from '@/ui/display';
import {readableNum, shortRupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {LinkText, Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getNegativeValueTextColor} from '../shared/amounts';
import {PaymentCard} from '../shared/PaymentCard';
import {readPaymentLink} from '../shared/paymentLink';
import {type DetailCard, type DetailRow} from './requests';
import {tracker} from './targets';

/** A table of amounts. */
export const TransactionDetailCard = ({data}: {data: DetailCard}) => (
  <PaymentCard>
    <Text style={styles.title}>{data.title}</Text>
    <Columns
      cells={(data.column_names ?? []).map((name, position) => (
        <Text key={position} color={OvColors.BlackLight} style={styles.heading}>
          {name}
        </Text>
      ))}
    />
    {data.rows?.map((row, position) => (
      <TransactionDetailCardRow key={position} data={row} />
    ))}
  </PaymentCard>
);

/** Two cells stand at the edges; the first of three is as wide as the others together. */
function Columns({cells}: {cells: ReactNode[]}) {
  if (cells.length < 1 || cells.length > 3) return null;
  const [first, second, third] = cells;
  return (
    <Row spacing={8} style={styles.row}>
      <Column flex={third ? 2 : 1}>{first}</Column>
      {second && (
        <Column flex={third ? 1 : undefined} align={third ? 'center' : 'flex-end'}>
          {second}
        </Column>
      )}
      {third && (
        <Column flex={1} align="flex-end">
          {third}
        </Column>
      )}
    </Row>
  );
}

function TransactionDetailCardRow({data: {values, summary, action_link}}: {data: DetailRow}) {
  const [, {goToPayments}] = useAppNavigator();
  const type = summary ? TextType.SUBTITLE : TextType.BODY;
  const [label, ...figures] = values ?? [];
  const openFees = (link: string) => {
    const {fee_key = ''} = readPaymentLink(link).query;
    tracker.target(`FeeBreakup_${fee_key}`).click();
    goToPayments({screen: 'FeeBreakup', params: {actionLink: link}});
  };

  /** A sum's only figure is its amount; any other may tell days or pieces, too. */
  const shown = (figure: (typeof figures)[number], position: number) => {
    if (!summary || position < figures.length - 1) return figure;
    return figures.length === 1 ? shortRupees(figure) : readableNum(figure) || figure;
  };

  const cells = [
    action_link ? (
      <LinkText key="label" type={type} onPress={() => openFees(action_link)}>
        {label}
      </LinkText>
    ) : (
      <Text key="label" type={type} color={OvColors.BlackLight}>
        {label}
      </Text>
    ),
    ...figures.map((figure, position) => (
      <Text key={position} type={type} color={getNegativeValueTextColor(figure)}>
        {shown(figure, position)}
      </Text>
    )),
  ];
  return (
    <>
      {summary && cells.length <= 3 && values?.length ? <DividerComponent /> : null}
      {values?.length ? <Columns cells={cells} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: 8, fontWeight: '600'},
  heading: {fontWeight: 'bold'},
  row: {minHeight: 32},
});
