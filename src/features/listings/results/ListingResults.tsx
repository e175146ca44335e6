import {FilterListHeader} from '@/kits/filters';
import {type ListingRecord} from '@/kits/listings';
import {ListingsListTracker, targets} from '@/kits/listings/targets';
import {type TutorialStep} from '@/ui/tutorial';
import {ListingCardList} from './ListingCardList';
import {type ListingResultsData} from './useListingResults';

interface ListingResultsProps {
  results: ListingResultsData;
  title: string;
  openListing: (params: object) => void;
  tutorials?: {filter: TutorialStep; listingsCard: TutorialStep};
}

/** The listings of one status under their title and filters. */
export function ListingResults({results, title, openListing, tutorials}: ListingResultsProps) {
  const {list, quickFilters, appliedFilters, filterActions} = results;

  const openCard = ({key, osn, vertical, panels}: ListingRecord) => {
    ListingsListTracker.target(targets.LIST_CARD).click();
    const fulfilmentType = panels?.find(panel => panel.key === 'fulfilmentType')?.value;
    openListing({listingID: key, osn, vertical, fulfilmentType});
  };

  return (
    <>
      <FilterListHeader
        title={title}
        listingsListReq={list.request}
        quickFilters={quickFilters}
        appliedFilters={appliedFilters}
        onShowFilters={filterActions.show}
        onQuickFilterChange={filterActions.onChipChange}
        filterTutorial={tutorials?.filter}
      />
      <ListingCardList
        results={results}
        onListingCardPress={openCard}
        tutorialStep={tutorials?.listingsCard}
      />
    </>
  );
}
