import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ListingCardContent, ListingsCard, StatusBadge} from '@/ui/display';
import {getUrl, rupees} from '@/ui/format';
import {Column, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {getNegativeValueTextColor} from '../shared/amounts';
import {PaymentCard} from '../shared/PaymentCard';
import {SettlementType} from '../shared/SettlementType';
import {type PaymentTransaction} from './requests';

interface KindProps {
  transaction: PaymentTransaction;
  onPress: () => void;
}

const Details = ({transaction: {title, attributes, amount}}: Pick<KindProps, 'transaction'>) => (
  <Column flex={2} align="flex-start">
    <Text type={TextType.SUBTITLE}>{title}</Text>
    {attributes?.map(({key, value}, position) => (
      <Text key={position} color={OvColors.Gray4}>
        {key}: {value}
      </Text>
    ))}
    <Text type={TextType.SUBTITLE} color={getNegativeValueTextColor(amount)}>
      {rupees(amount)}
    </Text>
  </Column>
);

const Ribbon = ({children}: {children: ReactNode}) =>
  children ? (
    <StatusBadge style={styles.ribbon}>
      <StatusBadge.Text type={TextType.CAPTION_SMALL}>{children}</StatusBadge.Text>
    </StatusBadge>
  ) : null;

const Plain = ({transaction, onPress}: KindProps) => (
  <PaymentCard onPress={onPress}>
    <Details transaction={transaction} />
  </PaymentCard>
);

const OrderItem = ({transaction, onPress}: KindProps) => (
  <PaymentCard onPress={onPress}>
    <Row align="flex-start" spacing={8}>
      <Details transaction={transaction} />
      <SettlementType>{transaction.settlement_type}</SettlementType>
    </Row>
  </PaymentCard>
);

const Ads = ({transaction, onPress}: KindProps) => (
  <PaymentCard onPress={onPress} style={styles.underRibbon}>
    <Ribbon>{transaction.label}</Ribbon>
    <Column style={styles.indented}>
      <Details transaction={transaction} />
    </Column>
  </PaymentCard>
);

const PressableListingsCard = WithPress(ListingsCard);

const WareHouse = ({transaction, onPress}: KindProps) => (
  <PressableListingsCard onPress={onPress} style={[styles.warehouse, styles.underRibbon]}>
    <Ribbon>{transaction.label}</Ribbon>
    <ListingCardContent
      imageUrl={transaction.image_url ? getUrl(transaction.image_url) : undefined}
      style={styles.indented}>
      <Details transaction={transaction} />
    </ListingCardContent>
  </PressableListingsCard>
);

/** By the kinds that the server names; any other is drawn plainly. */
const kinds: Partial<Record<string, (props: KindProps) => ReactNode>> = {
  order_item: OrderItem,
  warehouse: WareHouse,
  ads: Ads,
};

export function TransactionCard({serviceType, ...props}: KindProps & {serviceType: string}) {
  const Kind = kinds[serviceType] ?? Plain;
  return <Kind {...props} />;
}

const styles = StyleSheet.create({
  ribbon: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    borderWidth: 0,
    borderRadius: 0,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    backgroundColor: OvColors.PurpleLight,
  },
  warehouse: {marginVertical: 4, marginHorizontal: 12, borderBottomWidth: 0, borderRadius: 12},
  underRibbon: {paddingLeft: 0},
  indented: {paddingLeft: 12},
});
