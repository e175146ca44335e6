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

export interface Picked extends Pick<ReturnLine, 'order_item_id'> {
  /** Without it the first part of the order item is meant. */
  return_id?: string | null;
  /** By its label: then the id is what returns call it, and claims may know it by another one. */
  isScanned?: boolean;
}

/**
 * The one that was picked among those that the search brings. Another part takes its place only where
 * claims don't know the id of a scanned one.
 */
export function lineIn(
  reply: ReplyOf<typeof SEARCH_CLAIM> | null,
  {order_item_id, return_id, isScanned}: Picked,
) {
  const parts = (reply?.getOrderSearch?.return_item_list ?? []).filter(
    line => line.order_item_id === order_item_id,
  );
  // Returns may tell it as a number, and claims as a text.
  const picked = parts.find(part => String(part.return_id) === String(return_id));
  return picked ?? (return_id && !isScanned ? undefined : parts.at(0));
}

/** A return as it stands now; nothing where there is none. Rejects where nobody can tell. */
export const findReturn = async (picked: Picked) =>
  lineIn(
    dataOf(await query(SEARCH_CLAIM, {searchBy: 'order_item_id', query: picked.order_item_id})),
    picked,
  );
