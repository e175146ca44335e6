import {type ComponentProps} from 'react';
import {StyleSheet} from 'react-native';
import {DottedDivider} from '@/ui/display';
import {Column} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ActionItem, Actions} from '../shared/Actions';
import {type AdCardData, AdSummary} from '../shared/AdCard';
import {Performance} from '../shared/Performance';

interface DetailsHeadProps {
  /** Missing while it is loading. */
  card?: AdCardData | null;
  /** Its id, and when it runs. */
  lines: (string | null | undefined)[];
  performance: ComponentProps<typeof Performance>;
  actions: ActionItem[];
}

/** What the pages about a campaign, an ad group and an advertised listing begin with. */
export const DetailsHead = ({card, lines, performance, actions}: DetailsHeadProps) => (
  <Column style={styles.head}>
    <AdSummary isHead data={card} />
    <DottedDivider />
    <Column spacing={4} style={styles.lines}>
      {lines.map(line => (line ? <Text key={line}>{line}</Text> : null))}
    </Column>
    <Performance {...performance} />
    {/* What is gone can't be paused. */}
    {performance.error?.httpStatus !== 404 && <Actions actions={actions} />}
  </Column>
);

/** Of the strip between the head and the cards below. */
export const listHeader = {marginBottom: 6};

const styles = StyleSheet.create({
  head: {paddingBottom: 12, backgroundColor: OvColors.White},
  lines: {padding: 12},
});
