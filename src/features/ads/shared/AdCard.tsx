import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {DottedDivider, type ISSUE_STATUS, StatusBadge, TextLoader} from '@/ui/display';
import {Column, Row, WithPress} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {LineItem} from './LineItem';
import {ratioText} from './texts';

/** "card": a row of a list. "header": the top of the page about it. */
type CardMode = 'card' | 'header';

export interface AdCardData {
  tags: {label?: string | null; type?: ISSUE_STATUS}[];
  title?: string | null;
  /** Of the title's left, in lists; of its right at the top of a page. */
  picture?: ReactNode;
  lines: {label: string; value: string | number}[];
  roi?: number | null;
}

interface AdCardProps {
  mode?: CardMode;
  /** Missing while it is loading. */
  data?: AdCardData;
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

function Content({tags, title, picture, lines, mode}: AdCardData & {mode: CardMode}) {
  const isCard = mode === 'card';
  return (
    <>
      <Row wrap="wrap" spacing={8}>
        {tags.map(({label, type}) =>
          label ? (
            <StatusBadge key={label} type={type}>
              <StatusBadge.Text>{label}</StatusBadge.Text>
            </StatusBadge>
          ) : null,
        )}
      </Row>
      <Row align="flex-start" spacing={12} style={!isCard && styles.reversed}>
        {picture}
        <Column spacing={4} style={styles.words}>
          <Text
            type={isCard ? TextType.BODY : TextType.SUBHEAD}
            color={OvColors.Black}
            fontWeight={isCard ? undefined : 'bold'}>
            {title}
          </Text>
          {lines.map(line => (
            <LineItem
              key={line.label}
              {...line}
              type={TextType.CAPTION}
              color={isCard ? OvColors.Gray4 : OvColors.Black}
            />
          ))}
        </Column>
      </Row>
    </>
  );
}

/** What every campaign, ad group and advertised listing is summed up in. */
function Card({mode = 'card', data}: AdCardProps) {
  const content = (
    <Column spacing={8} aria-busy={!data} style={styles.content}>
      {data ? <Content {...data} mode={mode} /> : <Placeholder />}
    </Column>
  );
  if (mode === 'header') return content;
  return (
    <Row align="stretch" style={styles.card}>
      {content}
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
    </Row>
  );
}
Card.displayName = 'AdCard';

export const AdCard = WithPress(Card);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginBottom: 12,
    borderWidth: 1,
    borderColor: OvColors.GrayBottomBorder,
    borderRadius: 8,
    backgroundColor: OvColors.White,
  },
  content: {flex: 1, padding: 12},
  reversed: {flexDirection: 'row-reverse'},
  words: {flex: 1},
  figure: {width: 72, padding: 4},
});
