import {useState} from 'react';
import {NewListingFooter} from '@/kits/addListing';
import {FilterIconWithMarker} from '@/kits/filters';
import {catalogueSearchTargets, SearchPage, useSearchWithHistory} from '@/kits/search';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {ownWords, usePaginationReq} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {EmptyHolder} from '@/ui/display';
import {Row} from '@/ui/layout';
import {ListHeader, Pagination} from '@/ui/lists';
import {OverPage} from '@/ui/page';
import {Text, TextType} from '@/ui/text';
import {ProductRow} from '../shared/ProductRow';
import {concatenator, fetchVerticals, type VerticalTree} from './requests';
import {targets, tracker} from './targets';
import {VerticalFilter} from './VerticalFilter';

/** Finds the vertical of a product that the seller wants to sell. */
function CategorySearch({firstTerm}: {firstTerm: string}) {
  const search = useSearchWithHistory(firstTerm, 'listings_category_search');
  const [{finalVal}, {change, submit}] = search;
  const found = usePaginationReq(fetchVerticals, {concatenator});
  const [, {goToListings}] = useAppNavigator();

  // Later searches keep the categories of the first one, and what was chosen among them.
  const [tree, setTree] = useState<VerticalTree>();
  const [verticals, setVerticals] = useState<string[]>([]);
  const [isFilterOpen, setFilterOpen] = useState(false);
  const newTree = found.request.data?.data;
  if (!tree && newTree) setTree(newTree);

  const scan = () => {
    tracker.target(targets.SCAN_ICON).click();
    goToListings({
      screen: 'ISBNScanner',
      params: {
        onScanResult(code) {
          tracker.target(targets.SCAN).success();
          submit(code);
        },
      },
    });
  };
  const openFilter = () => {
    tracker.target(targets.FILTER.OPEN).click();
    setFilterOpen(true);
  };
  const closeFilter = (target: string) => {
    tracker.target(target).click();
    setFilterOpen(false);
  };
  const open = (vertical: string) => {
    tracker.target(targets.CATEGORY_LIST_ITEM).click();
    goToListings({screen: 'OSNSearch', params: {searchTerm: finalVal, vertical}});
  };

  return (
    <SearchPage
      search={search}
      placeholder="Search a Brand, OSN or Product URL"
      tracker={tracker}
      targets={catalogueSearchTargets}
      onScan={scan}
      belowHistory={<NewListingFooter />}>
      {tree?.length && !found.request.error ? (
        <ListHeader style={{paddingVertical: 0}}>
          <Row>
            <FilterIconWithMarker showMarker={verticals.length > 0} onPress={openFilter} />
            <ListHeader.Text style={{flex: 1}}>
              Choose category of your product from suggestions
            </ListHeader.Text>
          </Row>
        </ListHeader>
      ) : null}
      <Pagination
        {...found}
        params={{search_term: finalVal, ...(verticals.length && {verticals})}}
        refreshOnMount
        keyboardShouldPersistTaps="handled"
        ErrorComponent={
          <EmptyHolder
            message={ownWords(
              found.request.error ?? {},
              'Sorry, we could not find what you are looking for! Try searching for a Brand, OSN or Orvanta Product URL',
            )}
            action={{onPress: () => change('')}}
          />
        }
        renderItem={({item: {vertical, vertical_display_name, vertical_path, image_url}}) => (
          <ProductRow
            title={vertical_display_name}
            imageUrl={image_url}
            onPress={() => open(vertical)}>
            <Text type={TextType.CAPTION}>{vertical_path}</Text>
          </ProductRow>
        )}
      />
      {isFilterOpen && tree ? (
        <OverPage>
          <VerticalFilter
            tree={tree}
            applied={verticals}
            onClose={() => closeFilter(targets.FILTER.CLOSE)}
            onApply={chosen => {
              closeFilter(targets.FILTER.APPLY);
              setVerticals(chosen);
            }}
          />
        </OverPage>
      ) : null}
    </SearchPage>
  );
}

type Props = ScreenProps<ListingsScreens['CategorySearch']>;

export default withScreenTracking(function CategorySearchScreen({route}: Props) {
  const {search_term = ''} = route.params ?? {};
  return <CategorySearch key={search_term} firstTerm={search_term} />;
}, tracker);
