import {gql} from '@/runtime/graphql';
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
