import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {CardLayout, DottedDivider, type ISSUE_STATUS, StatusBadge, TextLoader} from '@/ui/display';
import {Column, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {LineItem} from './LineItem';
import {ratioText} from './texts';

export interface AdCardData {
  tags: {label?: string | null; type?: ISSUE_STATUS}[];
  title?: string | null;
  /** Of the title's left, in lists; of its right at the top of a page. */
  picture?: ReactNode;
  lines: {label: string; value: string | number}[];
  roi?: number | null;
}

interface AdCardProps {
  /** Missing while it is loading. */
  data?: AdCardData | null;
}

const Placeholder = () => (
  <>
    <Row spacing={8}>
      <TextLoader chars={8} />
      <TextLoader chars={8} />
    </Row>
    <TextLoader chars={14} />
    <TextLoader chars={24} />
  </>
);

interface AdSummaryProps extends AdCardProps {
  /** At the top of the page about it. */
  isHead?: boolean;
}

/** What every campaign, ad group and advertised listing is summed up in. */
export const AdSummary = ({data, isHead = false}: AdSummaryProps) => (
  <Column spacing={8} aria-busy={!data} style={styles.summary}>
    {data ? (
      <>
        <Row wrap="wrap" spacing={8}>
          {data.tags.map(({label, type}) =>
            label ? (
              <StatusBadge key={label} type={type}>
                {label}
              </StatusBadge>
            ) : null,
          )}
        </Row>
        <Row align="flex-start" spacing={12} style={isHead && styles.reversed}>
          {data.picture}
          <Column spacing={4} style={styles.words}>
            <Text
              type={isHead ? TextType.SUBHEAD : TextType.BODY}
              color={OvColors.Black}
              fontWeight={isHead ? 'bold' : undefined}>
              {data.title}
            </Text>
            {data.lines.map(line => (
              <LineItem
                key={line.label}
                {...line}
                type={TextType.CAPTION}
                color={isHead ? OvColors.Black : OvColors.Gray4}
              />
            ))}
          </Column>
        </Row>
      </>
    ) : (
      <Placeholder />
    )}
  </Column>
);

const Card = ({data}: AdCardProps) => (
  <CardLayout style={styles.card}>
    <AdSummary data={data} />
    <DottedDivider orientation="vertical" addWrapper={false} />
    <Column justify="center" align="center" style={styles.figure}>
      {data ? (
        <>
          <Text type={TextType.CAPTION}>ROI</Text>
          <Text color={OvColors.Black} fontWeight="bold">
            {ratioText(data.roi)}
          </Text>
        </>
      ) : (
        <TextLoader width={32} />
      )}
    </Column>
  </CardLayout>
);
Card.displayName = 'AdCard';

/** In a list. */
export const AdCard = WithPress(Card);

const styles = StyleSheet.create({
  card: {flexDirection: 'row', marginVertical: 6, marginHorizontal: 12, padding: 0},
  summary: {flex: 1, padding: 12},
  reversed: {flexDirection: 'row-reverse'},
  words: {flex: 1},
  figure: {width: 72, padding: 4},
});
