/*
 * Loads the benchmarks once and introduces the seller tiers with them. The seller's status is
 * looked up in `statuses`, and that one position decides the badge, the colour of the name and the
 * page that StatusPages begins with. The status also picks the words on the button at the foot,
 * which leads to the performance home whatever they are.
 */
import {StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {Button} from '@/ui/buttons';
import {Column, Row} from '@/ui/layout';
import {Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TierBadge} from '../shared/TierBadge';
import {fetchBenchmarks} from './requests';
import {getBottomButtonText, statuses} from './statuses';
import {StatusPages} from './StatusPages';
import {tracker} from './targets';

/** Introduces sellers to the tiers: their own, and what each asks and gives. */
function PerformanceFTUE() {
  const benchmarks = useLoadOnce(fetchBenchmarks);
  const [, {goToPerformance}] = useAppNavigator();
  // The empty object lets the body render before an answer is there: no status, no pages, no
  // texts.
  const data = benchmarks.data ?? {};
  // This is -1 for a missing or unknown status. The badge and name are then left out, and
  // `Math.max` turns the -1 into 0 so that the pages begin with the first. As 0 is a valid place,
  // the badge tests for `>= 0` and not for truth.
  const place = statuses.findIndex(({status}) => status === data.current_status);
  return (
    <TitledPage
      title="Performance"
      request={benchmarks}
      foot={
        <Button fullWidth size="lg" onPress={() => goToPerformance({screen: 'PerformanceHome'})}>
          {getBottomButtonText(data.current_status)}
        </Button>
      }>
      <Page.Scroll bounces={false} contentContainerStyle={styles.content}>
        <Column spacing={16} style={styles.band}>
          <Text role="heading" type={TextType.TITLE} color={OvColors.White}>
            Introducing Seller Tiering
          </Text>
          <Column align="center" spacing={8} style={styles.panel}>
            <Text>Your status</Text>
            {place >= 0 && (
              <Row spacing={8}>
                <TierBadge tier={statuses[place].tier} />
                <Text type={TextType.TITLE} fontWeight="bold" color={statuses[place].title}>
                  {data.current_status}
                </Text>
              </Row>
            )}
            <Text type={TextType.CAPTION}>{data.date_range}</Text>
          </Column>
        </Column>
        <StatusPages pages={data.status_benchmark_data ?? []} first={Math.max(place, 0)} />
        <Text type={TextType.CAPTION} style={styles.footnote}>
          {data.explanation_text}
        </Text>
      </Page.Scroll>
    </TitledPage>
  );
}

export default withScreenTracking(PerformanceFTUE, tracker);

/**
 * The content has no padding, so that the blue band can reach the edges; the band and the footnote
 * bring their own.
 */
const styles = StyleSheet.create({
  content: {padding: 0},
  band: {padding: 16, alignItems: 'center', backgroundColor: OvColors.Blue},
  panel: {alignSelf: 'stretch', padding: 16, borderRadius: 2, backgroundColor: OvColors.White},
  footnote: {padding: 16, textAlign: 'center'},
});
