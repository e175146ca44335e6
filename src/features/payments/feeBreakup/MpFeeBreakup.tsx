/*
 * Draws the marketplace fees of a transaction: a note on reversals, an expandable row for each
 * fee, and the total. MpFeeBreakup hands each fee to MPExpandableRow, which puts its description
 * and table into a FeeRow. Headings and table lines both go through ColumnNodes, which keeps their
 * columns aligned.
 */
import {type Amount, rupees} from '@/ui/format';
import {Column, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AmountLine} from '../shared/AmountLine';
import {FeeRow} from './FeeRow';
import {FirstTimeNote} from './FirstTimeNote';
import {type FeeRecord, type MpFeeItem} from './requests';

const note = [
  'All Marketplace fees are reversed for returns caused by unsuccessful delivery to the customer, or by the customer cancelling before delivery',
  'Only Commission and Fixed Fee are reversed for returns after delivery',
  'For replacements, Commission, Fixed Fee, Shipping Fee and Pick & Pack Fee (SL only) are charged on the replacement items',
];

/**
 * Null fees are skipped. The total is the reply's own summary_value, not a sum of the rows.
 */
export const MpFeeBreakup = ({data}: {data: FeeRecord}) => (
  <>
    <FirstTimeNote
      name="rate-card"
      title="FOR RETURN AND REPLACEMENTS TRANSACTIONS:"
      points={note}
    />
    <Text type={TextType.TITLE}>FEE DETAILS</Text>
    {data.fee_description_list?.map(
      (item, position) => item && <MPExpandableRow key={position} item={item} />,
    )}
    <AmountLine
      type={TextType.TITLE}
      label={data.summary_text}
      amount={rupees(data.summary_value)}
    />
  </>
);

/**
 * column_titles is one line of cells, table_items a list of such lines. With two titles and two
 * cells to a line, each cell takes half the width, so values stand under their titles.
 */
const MPExpandableRow = ({item}: {item: MpFeeItem}) => (
  <FeeRow
    header={
      <>
        <Text style={{flex: 1}}>{item.display_name}</Text>
        <Text>{rupees(item.value)}</Text>
      </>
    }>
    <Column spacing={8} style={{paddingVertical: 12}}>
      <Text>{item.description_text}</Text>
      <ColumnNodes item={item.column_titles} isHeading />
      {item.table_items?.map((cells, position) => (
        <ColumnNodes key={position} item={cells} />
      ))}
    </Column>
  </FeeRow>
);

interface ColumnNodesProps {
  /**
   * A line with fewer cells than the headings spreads them wider and loses the alignment.
   */
  item?: {value: Amount}[] | null;
  isHeading?: boolean;
}

/** One line of the table; its cells are equally wide. */
const ColumnNodes = ({item, isHeading}: ColumnNodesProps) => (
  <Row spacing={8}>
    {item?.map(({value}, position) => (
      <Text key={position} style={[{flex: 1}, isHeading && {fontWeight: 'bold'}]}>
        {value}
      </Text>
    ))}
  </Row>
);
