import {FilterListHeader} from '@/kits/filters';
import {type TutorialStep} from '@/ui/tutorial';
import {ListingCardList} from './ListingCardList';
import {type ListingResultsData} from './useListingResults';

interface ListingResultsProps {
  results: ListingResultsData;
  title: string;
  tutorials?: {filter: TutorialStep; listingsCard: TutorialStep};
}

/** The listings of one status under their title and filters. */
export const ListingResults = ({results, title, tutorials}: ListingResultsProps) => (
  <>
    <FilterListHeader
      title={title}
      listingsListReq={results.list.request}
      quickFilters={results.quickFilters}
      appliedFilters={results.appliedFilters}
      onShowFilters={results.filterActions.show}
      onQuickFilterChange={results.filterActions.onChipChange}
      filterTutorial={tutorials?.filter}
    />
    <ListingCardList results={results} tutorialStep={tutorials?.listingsCard} />
  </>
);
