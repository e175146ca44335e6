import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import {useLoad} from '@/runtime/net';
import {sortByOrder} from '@/runtime/util';
import {Button} from '@/ui/buttons';
import {RefreshFailure, Skeleton} from '@/ui/display';
import {type CardReply, type DetailCard as Card} from '../detail';
import {useListingDetail} from '../ListingDetailContext';
import {LoyviaSurelaneCard} from '../programme/LoyviaSurelaneCard';
import {QualityTab} from '../quality/QualityTab';
import {fetchTabdata} from '../requests';
import {BuyerQnsTab} from './BuyerQnsTab';
import {DetailCard} from './DetailCard';
import {Section} from './Section';
import {VariantsTab} from './VariantsTab';

interface TabProps {
  reply: CardReply;
}

const Sections = ({reply: {key, cards}}: TabProps) =>
  sortByOrder(cards).map((section, index) => (
    <Section key={section.key ?? index} section={section} tab={key ?? ''} />
  ));

const Performance = (props: TabProps) => (
  <>
    <Sections {...props} />
    <LoyviaSurelaneCard />
  </>
);

/** By the key of the reply; any other shows nothing. */
const tabs: Readonly<Record<string, ComponentType<TabProps> | undefined>> = {
  PRICING: Sections,
  FULFILMENT: Sections,
  CATALOGUE: Sections,
  VARIANTS: VariantsTab,
  PERFORMANCE: Performance,
  QUALITY: QualityTab,
  BUYERS_QUESTION: BuyerQnsTab,
};

/** They have no cards: quality never, questions where there are none. */
const withoutCards = ['QUALITY', 'BUYERS_QUESTION'];

const fact = {justify: 'space-between', bars: [{width: 100}, {width: 80}]} as const;
const loadingRows = [{bars: [{width: 140}]}, {bars: []}, fact, fact, fact];

/** What one tab shows. A part that can't be had leaves the others as they are. */
export function ListingTab({card}: {card: Card}) {
  const {listingID, osn, vertical} = useListingDetail();
  const {data, loading, error, reload} = useLoad(fetchTabdata, listingID, card.key, osn, vertical);
  if (loading) return <Skeleton rows={loadingRows} style={styles.loading} />;
  if (!data || !(data.cards || withoutCards.includes(data.key ?? ''))) {
    return (
      <DetailCard title={`Something went wrong in loading ${card.value} data`}>
        <Button variant="text" onPress={reload}>
          RETRY
        </Button>
      </DetailCard>
    );
  }
  const Tab = tabs[data.key ?? ''];
  return (
    Tab && (
      <>
        <RefreshFailure of={{error, data, reload}} />
        <Tab reply={data} />
      </>
    )
  );
}

const styles = StyleSheet.create({loading: {height: 400}});
