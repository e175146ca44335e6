/*
 * Draws one status page as a table with a coloured head. StatusCard first gathers the explanation,
 * benchmarks and benefits into one flat list of rows, then draws that list with every other row
 * tinted. Pair lays out a name and its value, and Given decides how a benefit is shown. The
 * colours all come from `look`, apart from those of the small texts and marks.
 */
import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {CheckCircle, CloseIconCircular} from '@/ui/icons';
import {Center, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {card} from '../shared/card';
import {type Benefit, type StatusPage} from './requests';
import {type StatusLook} from './statuses';

interface StatusCardProps {
  page: StatusPage;
  look: StatusLook;
}

/** What one status asks of a seller, and what it gives. */
export function StatusCard({page, look}: StatusCardProps) {
  const {benchmarks_explanation_text: explanation} = page;
  const benchmarks = page.metric_status_benchmarks ?? [];
  const benefits = page.metric_status_benefits ?? [];
  // Absent parts leave false, null, undefined or '' here. They are filtered out before the rows
  // are numbered, or the stripes would get out of step.
  const rows = [
    explanation && <SmallText style={styles.explanation}>{explanation}</SmallText>,
    benchmarks.length > 0 && <Heading>Benchmarks</Heading>,
    ...benchmarks.map(({key, value}, index) => (
      <Pair key={index} name={key}>
        <SmallText>{value || UNKNOWN}</SmallText>
      </Pair>
    )),
    benefits.length > 0 && <Heading>Benefits</Heading>,
    ...benefits.map((benefit, index) => (
      <Pair key={index} name={benefit.key}>
        <Given benefit={benefit} />
      </Pair>
    )),
  ].filter(Boolean);
  return (
    <View style={card}>
      <Row justify="center" style={[styles.head, {backgroundColor: look.card}]}>
        <Text
          role="heading"
          fontWeight="600"
          color={look.title}
          style={[styles.title, {borderBottomColor: look.underline}]}>
          {page.status}
        </Text>
      </Row>
      {rows.map((row, index) => {
        // With an explanation and two benchmarks the rows are explanation 0, heading 1, benchmarks
        // 2 and 3. The heading would be tinted as an odd row but is exempted, so only 3 is.
        // Without an explanation the heading is 0 and the first benchmark, at 1, is tinted.
        const isBelowExplanation = index === 1 && !!explanation && benchmarks.length > 0;
        const isTinted = index % 2 === 1 && !isBelowExplanation;
        return (
          <Row key={index} style={[styles.row, isTinted && {backgroundColor: look.card}]}>
            {row}
          </Row>
        );
      })}
    </View>
  );
}

const UNKNOWN = 'unknown';

const SmallText = ({style, children}: {style?: object; children: string}) => (
  <Text type={TextType.CAPTION} style={[styles.value, style]}>
    {children}
  </Text>
);

const Heading = ({children}: {children: string}) => (
  <Text role="heading" fontWeight="600">
    {children}
  </Text>
);

/**
 * Returns a fragment, so that name and value become direct children of the row that StatusCard
 * puts around them.
 */
const Pair = ({name, children}: {name?: string | null; children: ReactNode}) => (
  <>
    <Text type={TextType.CAPTION} color={OvColors.BlackLight} style={styles.name}>
      {name || UNKNOWN}
    </Text>
    <Center>{children}</Center>
  </>
);

/**
 * A value wins over the mark: "10 days" is shown as text even where `applicable` is false.
 */
function Given({benefit: {value, applicable}}: {benefit: Benefit}) {
  if (value) return <SmallText>{value}</SmallText>;
  // The loose comparison catches both null and undefined, which leave the cell empty. False has to
  // pass, as it stands for a "No".
  if (applicable == null) return null;
  return (
    <View accessible role="img" aria-label={applicable ? 'Yes' : 'No'}>
      {applicable ? <CheckCircle /> : <CloseIconCircular color={OvColors.CoralDark} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {height: 52},
  title: {borderBottomWidth: 2},
  row: {minHeight: 46, paddingHorizontal: 12},
  name: {flex: 2},
  value: {flex: 1, textAlign: 'center'},
  explanation: {height: 230, paddingTop: 100, color: OvColors.BlackLight},
});
