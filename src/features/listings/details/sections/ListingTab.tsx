import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {type ListingRecord} from '@/kits/listings';
import {useLoad} from '@/runtime/net';
import {sortByOrder} from '@/runtime/util';
import {Button} from '@/ui/buttons';
import {Skeleton} from '@/ui/display';
import {type CardReply, type DetailCard as Card} from '../detail';
import {fetchTabdata} from '../requests';
import {DetailCard} from './DetailCard';
import {Section} from './Section';
import {Variants} from './Variants';

interface ListingTabProps {
  card: Card;
  listingID: string;
  osn: string;
  vertical?: string;
  /** Stands below what the performance tab tells. */
  programme: ReactNode;
}

const fact = {justify: 'space-between', bars: [{width: 100}, {width: 80}]} as const;
const loadingRows = [{bars: [{width: 140}]}, {bars: []}, fact, fact, fact];

const Sections = ({tab, cards}: {tab: string; cards: CardReply['cards']}) =>
  sortByOrder(cards).map((section, index) => (
    <Section key={section.key ?? index} section={section} tab={tab} />
  ));

/** What one tab shows. A part that can't be had leaves the others as they are. */
export function ListingTab({card, listingID, osn, vertical, programme}: ListingTabProps) {
  const {data, loading, reload} = useLoad(fetchTabdata, listingID, card.key, osn, vertical);
  if (loading) return <Skeleton rows={loadingRows} style={styles.loading} />;
  // A tab's reply without its content is no content.
  if (!data?.cards) {
    return (
      <DetailCard title={`Something went wrong in loading ${card.value} data`}>
        <Button variant="text" onPress={reload}>
          RETRY
        </Button>
      </DetailCard>
    );
  }
  switch (data.key) {
    case 'PRICING':
    case 'FULFILMENT':
    case 'CATALOGUE':
      return <Sections tab={data.key} cards={data.cards} />;
    case 'VARIANTS':
      return <Variants variants={data.cards as ListingRecord[]} />;
    case 'PERFORMANCE':
      return (
        <>
          <Sections tab={data.key} cards={data.cards} />
          {programme}
        </>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({loading: {height: 400}});
