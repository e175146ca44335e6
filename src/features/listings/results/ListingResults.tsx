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
    <FilterListHeader {...results.header} title={title} filterTutorial={tutorials?.filter} />
    <ListingCardList results={results} tutorialStep={tutorials?.listingsCard} />
  </>
);
