import {StyleSheet, type ViewToken} from 'react-native';
import {ListingCard} from '@/kits/listingCard';
import {type ListingRecommendation, type ListingRecord} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {getUrl} from '@/ui/format';
import {Pagination} from '@/ui/lists';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';
import {hasStockRecommendation, type ListingResultsData} from './useListingResults';

const Card = withTutorialView(ListingCard);

export type ApplyRecommendation = (
  listing: ListingRecord,
  recommendation: ListingRecommendation,
) => Promise<void>;

interface ListingCardListProps {
  results: ListingResultsData;
  onListingCardPress: (listing: ListingRecord) => void;
  onRecommendation: ApplyRecommendation;
  onStockRecommendation: ApplyRecommendation;
  /** Of the guided tour, shown at the first card. */
  tutorialStep?: TutorialStep;
}

const wholeCard = {itemVisiblePercentThreshold: 100};

function reportSeen({changed}: {changed: ViewToken<ListingRecord>[]}) {
  changed
    .filter(({isViewable, item}) => isViewable && hasStockRecommendation(item))
    .forEach(() => ListingsListTracker.target(targets.STOCK_RECOMMENDATION.SEEN).show());
}

/** The listings as cards. A long press begins to pick them; then a touch picks, too. */
export function ListingCardList({
  results: {list, params, chosen, bulkMenu},
  onListingCardPress,
  onRecommendation,
  onStockRecommendation,
  tutorialStep,
}: ListingCardListProps) {
  const toggle = (listing: ListingRecord) => {
    ListingsListTracker.target(targets.BULK_ACTION.TOGGLE_SELECTION).click();
    chosen.toggle(listing);
  };
  const beginWith = (listing: ListingRecord) => {
    if (chosen.isChoosing || bulkMenu.length === 0) return;
    chosen.begin();
    chosen.toggle(listing);
  };
  return (
    <Pagination
      {...list}
      params={params}
      refreshOnMount
      // Cards are tall and full: more of them at a time would hold up a scrolling finger.
      maxToRenderPerBatch={1}
      windowSize={5}
      keyExtractor={({key}) => key}
      onViewableItemsChanged={reportSeen}
      viewabilityConfig={wholeCard}
      renderItem={({item, index}) => (
        <Card
          isSummary
          data={item}
          imageUrl={getUrl(item.imageUrl)}
          edit={chosen.isChoosing}
          selected={chosen.has(item)}
          onPress={() => (chosen.isChoosing ? toggle(item) : onListingCardPress(item))}
          onLongPress={() => beginWith(item)}
          onRecommendation={advice => onRecommendation(item, advice)}
          onStockRecommendation={advice => onStockRecommendation(item, advice)}
          style={styles.card}
          tutorialStep={index === 0 ? tutorialStep : undefined}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: OvColors.GrayBottomBorder2,
  },
});
