import {DividerComponent, Photo} from '@/ui/display';
import {getUrl, shortRupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {ActionLinks} from '../shared/ActionLinks';
import {getSettlementTypeTextColor} from '../shared/amounts';
import {PaymentCard} from '../shared/PaymentCard';
import {type TransactionRecord} from './requests';
import {targets, tracker} from './targets';

/** What the transaction is, and what it comes to. */
export function TransactionDetailSummary({data}: {data: TransactionRecord}) {
  const {settlement_type} = data;
  return (
    <PaymentCard>
      {data.image_url ? (
        <Photo source={{uri: getUrl(data.image_url)}} style={{width: 96, height: 96}} />
      ) : null}
      {data.label?.filter(Boolean).map((label, position) => (
        <Text key={position} type={TextType.CAPTION}>
          {label}
        </Text>
      ))}
      <Text type={TextType.SUBTITLE}>{data.title}</Text>
      {data.sub_title ? <Text>{data.sub_title}</Text> : null}
      <Row justify="space-between" align="flex-start" spacing={8}>
        <Column flex={1}>
          {data.attributes?.map(
            (attribute, position) =>
              attribute && (
                <Text key={position}>
                  {[attribute.key, attribute.value].filter(Boolean).join(': ')}
                </Text>
              ),
          )}
        </Column>
        <Column align="flex-end">
          <Text color={getSettlementTypeTextColor(settlement_type)}>
            {settlement_type?.toUpperCase()}
          </Text>
          <Text type={TextType.SUBTITLE}>{shortRupees(data.amount)}</Text>
        </Column>
      </Row>
      <DividerComponent />
      <ActionLinks
        actions={data.actions}
        onOpen={() => tracker.target(targets.VIEW_ORDER_DETAILS).click()}
      />
    </PaymentCard>
  );
}
