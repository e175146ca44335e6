import {StyleSheet, type ViewToken} from 'react-native';
import {ListingCard} from '@/kits/listingCard';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker} from '@/kits/listings/targets';
import {useAppNavigator} from '@/shell/navigation';
import {Pagination} from '@/ui/lists';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';
import {hasStockRecommendation, type ListingResultsData} from './useListingResults';
import {useRecommendations} from './useRecommendations';

const Card = withTutorialView(ListingCard);

interface ListingCardListProps {
  results: ListingResultsData;
  /** Of the guided tour, shown at the first card. */
  tutorialStep?: TutorialStep;
}

const wholeCard = {itemVisiblePercentThreshold: 100};

function reportSeen({changed}: {changed: ViewToken<ListingRecord>[]}) {
  changed
    .filter(({isViewable, item}) => isViewable && hasStockRecommendation(item))
    .forEach(() => ListingsListTracker.target('Stock_Recommendation_MyListing_All_SEEN').show());
}

/** The listings as cards. A long press begins to pick them; then a touch picks, too. */
export function ListingCardList({
  results: {list, params, chosen, bulkMenu},
  tutorialStep,
}: ListingCardListProps) {
  const [, {goToListings}] = useAppNavigator();
  const {applyPrice, applyStock} = useRecommendations();

  const open = ({key, osn, vertical, panels}: ListingRecord) => {
    ListingsListTracker.target('List_Card').click();
    const fulfilment = panels?.find(panel => panel.key === 'fulfilmentType');
    goToListings({
      screen: 'ListingDetails',
      params: {
        listingID: key,
        osn: osn ?? undefined,
        vertical: vertical ?? undefined,
        fulfilmentType: String(fulfilment?.value ?? ''),
      },
    });
  };
  const toggle = (listing: ListingRecord) => {
    ListingsListTracker.target('Bulk_Action_Toggle_Selecion').click();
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
          edit={chosen.isChoosing}
          selected={chosen.has(item)}
          onPress={() => (chosen.isChoosing ? toggle(item) : open(item))}
          onLongPress={() => beginWith(item)}
          onRecommendation={advice => applyPrice(item, advice)}
          onStockRecommendation={advice => applyStock(item, advice)}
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
