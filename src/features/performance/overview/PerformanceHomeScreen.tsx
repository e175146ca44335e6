import {RefreshControl, StyleSheet} from 'react-native';
import {withScreenTracking} from '@/runtime/analytics';
import {useAction, useLoad} from '@/runtime/net';
import {formatDay} from '@/ui/format';
import {Column} from '@/ui/layout';
import {AppNavigationBar, Page, TitledPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {TierBadge} from '../shared/TierBadge';
import {MetricsCard} from './MetricsCard';
import {fetchOverview, type PerformanceOverview} from './requests';
import {tracker} from './targets';
import {tierCards} from './tierCards';

function periodOf({from_date, end_date}: PerformanceOverview): string {
  const [from, end] = [from_date, end_date].map(formatDay);
  return from && end ? `${from} to ${end}` : '...';
}

/** The shop's tiers, and where they are going. */
function PerformanceHome() {
  const overview = useLoad(fetchOverview);
  const refresh = useAction(overview.reload);
  const data = overview.data ?? {};
  return (
    <TitledPage
      title="Performance"
      bar={<AppNavigationBar title="Performance" />}
      request={overview}>
      <Page.Scroll
        refreshControl={<RefreshControl refreshing={refresh.busy} onRefresh={refresh.run} />}
        contentContainerStyle={styles.content}>
        <Text type={TextType.CAPTION} style={styles.centred}>
          Based on performance between {periodOf(data)}
        </Text>
        <Column align="center" spacing={4}>
          <Text>Your Trending Tier</Text>
          {data.trending_tier ? <TierBadge tier={data.trending_tier} isFeather /> : null}
        </Column>
        {tierCards(data).map(card => (
          <MetricsCard key={card.title} {...card} />
        ))}
        <Text type={TextType.CAPTION} color={OvColors.BlackLight} style={styles.centred}>
          <Text type={TextType.CAPTION} color={OvColors.BlackLight} fontWeight="bold">
            Note:
          </Text>{' '}
          Your Trending Tier is the Lowest Tier amongst Sales, Service Quality & Customer Experience
          Tiers
        </Text>
      </Page.Scroll>
    </TitledPage>
  );
}

export default withScreenTracking(PerformanceHome, tracker);

const styles = StyleSheet.create({content: {gap: 12}, centred: {textAlign: 'center'}});
