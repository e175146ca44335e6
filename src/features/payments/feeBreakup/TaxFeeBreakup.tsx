/*
 * Draws the taxes on a transaction's fees as a table of name, fee amount and tax. The heading
 * line, the expandable sections and the summary line are separate rows, aligned through shared
 * styles. Each section opens to its key and value pairs, while the totals come ready in the reply.
 */
import {StyleSheet} from 'react-native';
import {shortRupees} from '@/ui/format';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {AmountLine} from '../shared/AmountLine';
import {getNegativeValueTextColor} from '../shared/amounts';
import {FeeRow} from './FeeRow';
import {FirstTimeNote} from './FirstTimeNote';
import {type FeeRecord, type TaxSection} from './requests';

const note = [
  'IGST is charged when the product is shipped between different states',
  'CGST + SGST is charged when the product is shipped within the same state',
];

/**
 * The shipping line needs both places; with one of them missing it is left out. The heading and
 * summary lines end in an empty Row that keeps room for the chevron FeeRow adds to each section.
 * Without it their amounts would stand further right than those of the sections.
 */
export const TaxFeeBreakup = ({data}: {data: FeeRecord}) => (
  <>
    <Text type={TextType.TITLE}>TAX DETAILS</Text>
    <FirstTimeNote name="tax-card" points={note} />
    {data.shipped_from && data.shipped_to ? (
      <Text>
        <Text style={styles.bold}>Shipped From:</Text> {data.shipped_from}
        <Text style={styles.bold}> To:</Text> {data.shipped_to}
      </Text>
    ) : null}
    <Row spacing={8} style={styles.line}>
      <Text style={styles.name} />
      <Text style={[styles.amount, styles.bold]}>Fee Amount</Text>
      <Text style={[styles.amount, styles.bold]}>Tax</Text>
      <Row style={styles.chevronWidth} />
    </Row>
    {data.tax_description_list?.map(
      (section, position) => section && <ExpandableRow key={position} section={section} />,
    )}
    <Row spacing={8} style={styles.line}>
      <Text type={TextType.TITLE} style={styles.name}>
        {data.summary_text}
      </Text>
      <Text type={TextType.TITLE} style={styles.amount}>
        {shortRupees(data.summary_fee_amount)}
      </Text>
      <Text
        type={TextType.TITLE}
        color={getNegativeValueTextColor(data.summary_tax_amount)}
        style={styles.amount}>
        {shortRupees(data.summary_tax_amount)}
      </Text>
      <Row style={styles.chevronWidth} />
    </Row>
  </>
);

/**
 * These three texts become the first cells of FeeRow's header, before the chevron, so they use the
 * same name and amount styles as the heading line.
 */
const ExpandableRow = ({section}: {section: TaxSection}) => (
  <FeeRow
    header={
      <>
        <Text style={styles.name}>{section.display_name}</Text>
        <Text style={styles.amount}>{shortRupees(section.fee_amount)}</Text>
        <Text color={getNegativeValueTextColor(section.tax_amount)} style={styles.amount}>
          {shortRupees(section.tax_amount)}
        </Text>
      </>
    }>
    {section.table_items?.map(({key, value}, position) => (
      <AmountLine
        key={position}
        color={OvColors.BlackLight}
        label={key}
        amount={shortRupees(value)}
      />
    ))}
  </FeeRow>
);

/**
 * The name takes two parts of the free width and each amount one. With 200 left after gaps and
 * chevron, that is 100, 50 and 50.
 */
const styles = StyleSheet.create({
  bold: {fontWeight: 'bold'},
  line: {minHeight: 40},
  name: {flex: 2},
  amount: {flex: 1, textAlign: 'right'},
  chevronWidth: {width: 24},
});
