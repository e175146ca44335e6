import {rupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {getNegativeValueTextColor} from '../shared/amounts';
import {PaymentCard} from '../shared/PaymentCard';
import {SettlementType} from '../shared/SettlementType';
import {type Settlement} from './requests';

interface SettlementCardProps {
  settlement: Settlement;
  onPress: () => void;
}

export function SettlementCard({settlement, onPress}: SettlementCardProps) {
  const {settlement_id, payment_date_display, settlement_type, amount} = settlement;
  return (
    <PaymentCard onPress={onPress}>
      <Text type={TextType.SUBTITLE}>{settlement_id}</Text>
      <Row justify="space-between" align="flex-end" spacing={8}>
        <Text style={{flexShrink: 1}}>Cleared on: {payment_date_display}</Text>
        <Column align="flex-end">
          <SettlementType type={TextType.CAPTION}>{settlement_type}</SettlementType>
          <Text type={TextType.SUBTITLE} color={getNegativeValueTextColor(amount)}>
            {rupees(amount)}
          </Text>
        </Column>
      </Row>
    </PaymentCard>
  );
}
