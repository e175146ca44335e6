import {type ComponentType} from 'react';
import {Platform, ScrollView, StyleSheet} from 'react-native';
import {useSelectedListings} from '@/kits/ads';
import {
  type InsightType,
  NOFSRecoList,
  PriceRecoList,
  type RecoListProps,
  useInsightTypeSelection,
  zentiqTargets,
} from '@/kits/recommendations';
import {Failure, FilterChips, Skeleton} from '@/ui/display';
import {EmptyList} from '@/ui/lists';
import {KeptPanes, PinnedBar, useCollapsingScroll} from '@/ui/tabs';
import {OvColors} from '@/ui/theme';
import {PLARecoList} from '../ads/PLARecoList';
import {SurelaneRecoList} from '../surelane/SurelaneRecoList';

const lists: Record<InsightType, ComponentType<RecoListProps>> = {
  price_recommendation: PriceRecoList,
  inventory_recommendation: NOFSRecoList,
  surelane_recommendation: SurelaneRecoList,
  pla_recommendation: PLARecoList,
};

const chip = {width: 80, height: 35, radius: 32};
const chipRow = [{bars: [chip, chip, chip]}];

interface RecoListTabProps {
  tag: string;
  initialRecoType?: string;
}

/** What the marketplace advises for one cohort of products, by kind. */
export function RecoListTab({tag, initialRecoType}: RecoListTabProps) {
  const {query, selectedType, chips, select} = useInsightTypeSelection(tag, initialRecoType);
  const [, {clearList}] = useSelectedListings();

  const scroll = useCollapsingScroll();
  if (!selectedType) {
    return (
      <ScrollView {...scroll}>
        <EmptyList />
      </ScrollView>
    );
  }
  const choose = ({index, selectedLabel}: {index: number; selectedLabel: string}) => {
    zentiqTargets.target(`${tag}_${selectedLabel}`).click();
    if (selectedType === 'pla_recommendation') clearList();
    select(index);
  };
  const bar = query.loading ? (
    <Skeleton rows={chipRow} style={styles.waiting} />
  ) : !query.data ? (
    <Failure
      inline
      message="Could not load the other kinds."
      style={styles.waiting}
      onRetry={query.fetch}
    />
  ) : (
    <FilterChips
      // Beside each other they would take the swipe that changes the tab.
      type={Platform.OS === 'android' ? 'wrap' : 'scroll'}
      filterChips={chips}
      onChipPress={choose}
    />
  );
  return (
    <PinnedBar bar={bar}>
      <KeptPanes
        shown={selectedType}
        renderPane={type => {
          const List = lists[type];
          return (
            <List tag={tag} tracker={zentiqTargets} onListRefresh={() => void query.fetch()} />
          );
        }}
      />
    </PinnedBar>
  );
}

// As high as the chips that take its place.
const styles = StyleSheet.create({
  waiting: {paddingVertical: 8, backgroundColor: OvColors.White},
});
