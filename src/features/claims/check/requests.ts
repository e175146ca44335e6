import {type ClaimsScreens} from '@/routes';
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

export type Picked = ClaimsScreens['TVGValidation']['returnDetails'] & {order_item_id: string};

/**
 * The one that was picked among those that the search brings, never another part in its place. Claims may
 * know a scanned one by an id of their own: then it has to be the only part.
 */
export function lineIn(
  reply: ReplyOf<typeof SEARCH_CLAIM> | null,
  {order_item_id, return_id, isScanned}: Picked,
) {
  const parts = (reply?.getOrderSearch?.return_item_list ?? []).filter(
    line => line.order_item_id === order_item_id,
  );
  // Returns may tell it as a number, and claims as a text.
  const picked = parts.find(part => String(part.return_id ?? '') === String(return_id ?? ''));
  return picked ?? (!return_id || (isScanned && parts.length === 1) ? parts.at(0) : undefined);
}

/** A return as it stands now; nothing where there is none. Rejects where nobody can tell. */
export const findReturn = async (picked: Picked) =>
  lineIn(
    dataOf(await query(SEARCH_CLAIM, {searchBy: 'order_item_id', query: picked.order_item_id})),
    picked,
  );
