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
  /** Only the tab in front searches anew and hears the back button. */
  isInFront: boolean;
}

/** What a search has found among the listings of one status. */
export function StatusResults({status, title, searchText, isInFront}: StatusResultsProps) {
  const [searched, setSearched] = useState(searchText);
  if (isInFront && searched !== searchText) setSearched(searchText);
  const results = useListingResults({status, searchText: searched});
  const {isChoosing, end} = results.chosen;
  useBackHandler(() => {
    if (!isInFront || !isChoosing) return false;
    end();
  });
  return (
    <Flex>
      {isChoosing && <BulkNavbar results={results} />}
      <ListingResults results={results} title={title} />
      {results.panel}
    </Flex>
  );
}
