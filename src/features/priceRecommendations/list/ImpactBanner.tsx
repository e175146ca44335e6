import {ScrollView, StyleSheet} from 'react-native';
import {InfoCardLoading, InsightsCard} from '@/kits/insightsCard';
import {useGQLQuery} from '@/runtime/graphql';
import {RemoteImages} from '@/ui/format';
import {getInsightImpactView, parseInsightImpactResponse} from './impact';
import {GET_INSIGHT_IMPACT} from './requests';

/** What following a strategy did for other sellers, where it did something. */
export function ImpactBanner({strategy}: {strategy: string}) {
  const [{data, loading}] = useGQLQuery(GET_INSIGHT_IMPACT, {
    variables: getInsightImpactView(strategy),
  });
  if (loading) {
    return (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}>
        <InfoCardLoading />
        <InfoCardLoading />
      </ScrollView>
    );
  }
  const {sellerCount = 0, growthPercentage = 0} = data ? parseInsightImpactResponse(data) : {};
  if (sellerCount <= 0 || growthPercentage <= 0) return null;
  return (
    <InsightsCard
      style={styles.banner}
      data={{
        type: 'INFO',
        icon: RemoteImages.RSS_FEED,
        textList: [
          {type: 'normal', text: 'Last week, '},
          {type: 'bold', text: `${sellerCount} sellers `},
          {
            type: 'normal',
            text: 'updated listing price based on these recommendations, and have seen an ',
          },
          {type: 'bold', text: `average sales growth of ${growthPercentage}%!!`},
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  /** As high as the banner: the rows stay under the finger. */
  strip: {gap: 12, padding: 12, paddingBottom: 6},
  banner: {marginTop: 12, marginLeft: 12},
});
