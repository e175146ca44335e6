import {useState} from 'react';
import {Flex} from '@/ui/layout';
import {useBackHandler} from '@/ui/page';
import {BulkNavbar} from '../bulk/BulkNavbar';
import {ListingResults} from '../results/ListingResults';
import {useListingResults} from '../results/useListingResults';

interface StatusResultsProps {
  status: string;
  title: string;
  searchText: string;
  /** Another one when the same is searched for again. */
  attempt: number;
  /** Only the tab in front searches anew and hears the back button. */
  isInFront: boolean;
}

/** What a search has found among the listings of one status. */
export function StatusResults({status, title, searchText, attempt, isInFront}: StatusResultsProps) {
  const [asked, ask] = useState({searchText, attempt});
  const isNew = asked.searchText !== searchText || asked.attempt !== attempt;
  if (isInFront && isNew) ask({searchText, attempt});
  const results = useListingResults({status, searchText: asked.searchText});
  const {isChoosing, end} = results.chosen;
  useBackHandler(() => {
    if (!isInFront || !isChoosing) return false;
    end();
  });
  return (
    <Flex>
      {isChoosing && <BulkNavbar results={results} />}
      <ListingResults key={asked.attempt} results={results} title={title} />
      {results.panel}
    </Flex>
  );
}
