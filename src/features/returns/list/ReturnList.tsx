import {type ReturnItem} from '@/kits/returns';
import {counted} from '@/ui/format';
import {Pagination} from '@/ui/lists';
import {Text} from '@/ui/text';
import {ReturnListingCard} from './ReturnListingCard';
import {type ReturnPages} from './useReturnPages';

interface ReturnListProps<Query> {
  pages: ReturnPages<Query>;
  /** The list starts again when it changes by content. */
  query: Query;
  onOpen: (item: ReturnItem) => void;
  /** Says above the list how many there are. */
  showsTotal?: boolean;
}

/** Returns as cards. */
export const ReturnList = <Query,>({
  pages,
  query,
  onOpen,
  showsTotal = false,
}: ReturnListProps<Query>) => (
  <Pagination
    {...pages}
    params={query}
    refreshOnMount
    renderItem={({item}) => <ReturnListingCard item={item} onPress={() => onOpen(item)} />}
    ListHeaderComponent={
      showsTotal && pages.request.data?.total !== undefined ? (
        <Text style={{padding: 12}}>{counted(pages.request.data.total, 'item')}</Text>
      ) : null
    }
    style={{marginTop: 6}}
  />
);
