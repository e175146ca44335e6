import {query, type ReplyOf} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {TVG_GET_ORDER_SEARCH} from '../shared/requests';

/** The one that is asked for among those that the search brings. */
export const lineIn = (reply: ReplyOf<typeof TVG_GET_ORDER_SEARCH> | null, orderItemId: string) =>
  reply?.getOrderSearch?.return_item_list?.find(({order_item_id}) => order_item_id === orderItemId);

/** A return as it stands now; nothing where there is none. Rejects where nobody can tell. */
export const findReturn = async (orderItemId: string) =>
  lineIn(
    dataOf(await query(TVG_GET_ORDER_SEARCH, {searchBy: 'order_item_id', query: orderItemId})),
    orderItemId,
  );
