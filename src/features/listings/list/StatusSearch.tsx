import {BulkNavbar} from '../bulk/BulkNavbar';
import {ListingResults} from '../results/ListingResults';
import {useListingResults} from '../results/useListingResults';
import {ListingsSearchPage, useListingsSearch} from '../search/ListingsSearchPage';

interface StatusSearchProps {
  status: string;
  title: string;
}

/** A search among the listings of one status. */
export function StatusSearch({status, title}: StatusSearchProps) {
  const search = useListingsSearch();
  const results = useListingResults({status, searchText: search[0].finalVal});
  const {isChoosing, mayLeave} = results.chosen;
  return (
    <ListingsSearchPage
      search={search}
      mayLeave={mayLeave}
      bar={isChoosing && <BulkNavbar results={results} />}>
      <ListingResults results={results} title={title} />
      {results.panel}
    </ListingsSearchPage>
  );
}
