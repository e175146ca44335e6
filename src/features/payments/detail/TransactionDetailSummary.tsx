/*
 * Draws the head of one transaction's detail: picture, captions, title and subtitle go to
 * TransactionHead as its title, the attributes as its children. Nearly everything in the record
 * may be absent, so the checks here decide what is left out.
 */
import {Photo} from '@/ui/display';
import {getUrl, shortRupees} from '@/ui/format';
import {Text, TextType} from '@/ui/text';
import {TransactionHead} from '../shared/TransactionHead';
import {type TransactionRecord} from './requests';
import {tracker} from './targets';

/**
 * Empty parts are dropped before joining, so a key "Order" without a value reads "Order", with no
 * colon after it. Null attributes draw nothing.
 */
export const TransactionDetailSummary = ({data}: {data: TransactionRecord}) => (
  <TransactionHead
    title={
      <>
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
      </>
    }
    settlementType={data.settlement_type}
    amount={shortRupees(data.amount)}
    actions={data.actions}
    tracker={tracker}>
    {data.attributes?.map(
      (attribute, position) =>
        attribute && (
          <Text key={position}>{[attribute.key, attribute.value].filter(Boolean).join(': ')}</Text>
        ),
    )}
  </TransactionHead>
);
