import {FilterListHeader} from '@/kits/filters';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {useAppNavigator} from '@/shell/navigation';
import {type TutorialStep} from '@/ui/tutorial';
import {ListingCardList} from './ListingCardList';
import {type ListingResultsData} from './useListingResults';
import {useRecommendations} from './useRecommendations';

interface ListingResultsProps {
  results: ListingResultsData;
  title: string;
  tutorials?: {filter: TutorialStep; listingsCard: TutorialStep};
}

/** The listings of one status under their title and filters. */
export function ListingResults({results, title, tutorials}: ListingResultsProps) {
  const [, {goToListings}] = useAppNavigator();
  const {applyPrice, applyStock} = useRecommendations();

  const openCard = ({key, osn, vertical, panels}: ListingRecord) => {
    ListingsListTracker.target(targets.LIST_CARD).click();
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

  return (
    <>
      <FilterListHeader {...results.header} title={title} filterTutorial={tutorials?.filter} />
      <ListingCardList
        results={results}
        onListingCardPress={openCard}
        onRecommendation={applyPrice}
        onStockRecommendation={applyStock}
        tutorialStep={tutorials?.listingsCard}
      />
    </>
  );
}
