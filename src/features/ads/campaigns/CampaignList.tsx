import {type ReactElement, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChipsFilter} from '@/ui/display';
import {counted} from '@/ui/format';
import {cardStyles} from '@/ui/layout';
import {ListHeader, Pagination} from '@/ui/lists';
import {OvColors} from '@/ui/theme';
import {AdCard} from '../shared/AdCard';
import {campaignCard} from '../shared/campaignCard';
import {statusFilters} from '../shared/campaignStatus';
import {targets} from './targets';
import {type useCampaigns} from './useCampaigns';

interface CampaignListProps {
  campaigns: ReturnType<typeof useCampaigns>;
  /** Scrolls away above the chips. */
  head?: ReactElement;
  /** Stays with the chips. */
  aboveChips?: ReactNode;
}

const LoadingCards = () => (
  <>
    <AdCard />
    <AdCard />
    <AdCard />
  </>
);

/** Campaigns, to be narrowed down by their status. */
export function CampaignList({campaigns, head, aboveChips}: CampaignListProps) {
  const {tracker, list, params, setStatus, open} = campaigns;
  const [headHeight, setHeadHeight] = useState(0);
  const [isOverRows, setIsOverRows] = useState(false);
  return (
    <Pagination
      {...list}
      params={params}
      refreshOnMount
      keepsHead
      LoaderComponent={LoadingCards}
      retryText="RETRY"
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.rows}
      scrollEventThrottle={16}
      onScroll={({nativeEvent}) => setIsOverRows(nativeEvent.contentOffset.y > headHeight)}
      ListHeaderComponent={
        head && (
          <View onLayout={({nativeEvent}) => setHeadHeight(nativeEvent.layout.height)}>{head}</View>
        )
      }
      pinned={
        <View style={[styles.filter, isOverRows && [cardStyles.cardShadow, styles.line]]}>
          {aboveChips}
          <ChipsFilter
            variant="choice"
            options={statusFilters.map(filter => ({
              ...filter,
              selected: filter.status === params.status,
            }))}
            onChange={filter => {
              tracker.target(targets.StatusFilter(filter.label)).click();
              setStatus(filter.status);
            }}
          />
        </View>
      }
      belowPinned={
        <ListHeader style={styles.count}>
          <ListHeader.Text>{counted(list.request.data?.total, 'Campaign')}</ListHeader.Text>
        </ListHeader>
      }
      keyExtractor={({campaignInfo}) => campaignInfo.id}
      renderItem={({item}) => <AdCard data={campaignCard(item)} onPress={() => open(item)} />}
    />
  );
}

const styles = StyleSheet.create({
  // The last one can be seen above the floating button.
  rows: {paddingBottom: 80},
  filter: {backgroundColor: OvColors.White},
  line: {borderBottomWidth: 1, borderBottomColor: OvColors.InnerBorder},
  count: {borderBottomWidth: 0},
});
