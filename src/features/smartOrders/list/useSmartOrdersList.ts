import {listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {useChosen, useHeld} from '@/runtime/util';
import {
  fetchOrdersList,
  isPicklist,
  rowsOf,
  type SmartOrdersFilter,
  type SmartOrdersListReply,
  type SmartOrdersQuery,
  type SmartRow,
} from './requests';

const concatenator = listMapConcatenator<
  SmartOrdersListReply,
  SmartRow,
  SmartOrdersFilter[] | null | undefined
>({
  getList: rowsOf,
  getItemId: row => (isPicklist(row) ? row.picklistId : row.id),
  getTotal: page => page.total ?? 0,
  getData: page => page.filters,
  hasMore: page => page.has_more,
});

/** A list of smart orders, and the server's filters for it. */
export function useSmartOrdersList({filter: asked, ...rest}: SmartOrdersQuery) {
  const list = usePaginationReq(fetchOrdersList, {
    concatenator,
    getPageId: page => page.next_token,
  });
  const arrived = list.request.data?.data;
  const filters = useHeld(arrived?.length ? arrived : null) ?? [];
  const [filter, choose] = useChosen(
    filters.map(({key}) => key),
    asked,
  );
  return {list, filters, filter, choose, query: {...rest, filter}};
}
