import {Pagination, type PaginationProps} from '@/ui/lists';
import {Page} from '@/ui/page';

/**
 * A list of GraphQL records: `Pagination` that loads by itself, half a screen ahead, and ends without
 * a word. `useGQLPaginatedQuery` gives it what it shows.
 */
export const GQLPaginatedList = <Item, Params>({
  helpers: {getList, hasMore},
  ...list
}: PaginationProps<Item, Params>) => (
  <Pagination
    refreshOnMount
    onEndReachedThreshold={0.5}
    helpers={{getList, hasMore: () => hasMore() || -1}}
    ErrorComponent={<Page.Body error onRetry={() => list.actions.refresh(list.params)} />}
    {...list}
  />
);
