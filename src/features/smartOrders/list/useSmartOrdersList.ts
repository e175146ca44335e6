import {useState} from 'react';
import {listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {useChosen} from '@/runtime/util';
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
  const [filters, setFilters] = useState<SmartOrdersFilter[]>([]);
  const arrived = list.request.data?.data;
  if (arrived?.length && arrived !== filters) setFilters(arrived);

  const [filter, choose] = useChosen(
    filters.map(({key}) => key),
    asked,
  );
  return {list, filters, filter, choose, query: {...rest, filter}};
}
