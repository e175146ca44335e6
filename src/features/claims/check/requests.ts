import {gql, query, type ReplyOf} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {RETURN_LINE} from '../shared/requests';
import {type PaymentsTvgAppGetOrderSearchDocument} from './requests.types';

/** A return as it stands now. */
export const SEARCH_CLAIM: PaymentsTvgAppGetOrderSearchDocument = gql`
  query Payments_TVG_App_getOrderSearch($searchBy: String!, $query: String!) {
    getOrderSearch(searchBy: $searchBy, query: $query) {
      return_item_list {
        ...ReturnLine
      }
    }
  }
  ${RETURN_LINE}
`;

/** The one that is asked for among those that the search brings. */
export const lineIn = (reply: ReplyOf<typeof SEARCH_CLAIM> | null, orderItemId: string) =>
  reply?.getOrderSearch?.return_item_list?.find(({order_item_id}) => order_item_id === orderItemId);

/** A return as it stands now; nothing where there is none. Rejects where nobody can tell. */
export const findReturn = async (orderItemId: string) =>
  lineIn(
    dataOf(await query(SEARCH_CLAIM, {searchBy: 'order_item_id', query: orderItemId})),
    orderItemId,
  );
