import {gql, query, type ReplyOf} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {RETURN_LINE} from '../shared/requests';
import {type ReturnLine} from '../shared/requests.types';
import {type PaymentsTvgAppGetOrderSearchDocument} from './requests.types';

/** A return as it stands now. */
export const SEARCH_CLAIM: PaymentsTvgAppGetOrderSearchDocument = gql`
  query Payments_TVG_App_getOrderSearch($searchBy: String!, $query: String!) {
    getOrderSearch(searchBy: $searchBy, query: $query) {
      return_item_list {
        ...ReturnLine
        ...CheckedLine
      }
      has_more
      next_page
    }
  }
  fragment CheckedLine on ClaimsReturnLine {
    reason
    shipment_expectation
  }
  ${RETURN_LINE}
`;

/** Without the return's own id the first part of the order item is meant. */
export type Picked = Pick<ReturnLine, 'order_item_id'> & Partial<Pick<ReturnLine, 'return_id'>>;

/** The one that was picked among those that the search brings; never another part in its place. */
export const lineIn = (
  reply: ReplyOf<typeof SEARCH_CLAIM> | null,
  {order_item_id, return_id}: Picked,
) =>
  reply?.getOrderSearch?.return_item_list?.find(
    line => line.order_item_id === order_item_id && (!return_id || line.return_id === return_id),
  );

/** A return as it stands now; nothing where there is none. Rejects where nobody can tell. */
export const findReturn = async (picked: Picked) =>
  lineIn(
    dataOf(await query(SEARCH_CLAIM, {searchBy: 'order_item_id', query: picked.order_item_id})),
    picked,
  );
