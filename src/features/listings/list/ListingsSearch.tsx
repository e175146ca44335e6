import {SearchHistory, SearchNavbar} from '@/kits/search';
import {Page} from '@/ui/page';
import {BulkNavbar} from '../bulk/BulkNavbar';
import {ListingResults} from '../results/ListingResults';
import {ResultsFilters} from '../results/ResultsFilters';
import {useListingResults} from '../results/useListingResults';
import {useResultsWayBack} from '../results/useResultsWayBack';
import {useListingsSearch} from '../search/useListingsSearch';

interface ListingsSearchProps {
  status: string;
  title: string;
}

/** A search among the listings of one status. */
export function ListingsSearch({status, title}: ListingsSearchProps) {
  const {search, searchField, historyProps} = useListingsSearch();
  const results = useListingResults({status, searchText: search.finalVal});
  const goBack = useResultsWayBack(results);
  return (
    <Page>
      {results.chosen.isChoosing ? (
        <BulkNavbar results={results} />
      ) : (
        <SearchNavbar {...searchField} onBackPress={goBack} />
      )}
      <Page.Body>
        {search.finalVal ? (
          <ListingResults results={results} title={title} />
        ) : (
          <SearchHistory {...historyProps} />
        )}
      </Page.Body>
      <ResultsFilters results={results} />
    </Page>
  );
}
