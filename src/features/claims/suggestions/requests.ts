import {pagedList} from '@/kits/pagedList';
import {gql} from '@/runtime/graphql';
import {keyOf, RETURN_LINE} from '../shared/requests';
import {type PaymentsTvgAppGetOrdersByFilterDocument} from './requests.types';

const GET_RETURNED_ITEMS_QUERY: PaymentsTvgAppGetOrdersByFilterDocument = gql`
  query Payments_TVG_App_getOrdersByFilter(
    $filter: OrderFilter
    $pagination: PaginationArgs
    $sort_by: OrderSortByDateArgs
  ) {
    getOrdersByFilter(filter: $filter, pagination: $pagination, sort_by: $sort_by) {
      return_item_list {
        ...ReturnLine
        reason
        status
      }
      has_more
      next_page
    }
  }
  ${RETURN_LINE}
`;

export const returns = pagedList(GET_RETURNED_ITEMS_QUERY, {
  field: 'getOrdersByFilter',
  rows: 'return_item_list',
  getItemId: keyOf,
  pageSize: 20,
  // Here the server takes texts only.
  getPageVariables: (pageNo, pageSize) => ({
    pagination: {starting_page: String(pageNo), page_size: String(pageSize)},
  }),
  getHasMore: page => page.has_more,
});

/** Those that are about to be too old for a claim come first. */
export const delivered = {
  filter: {return_substatus: ['delivered']},
  sort_by: {field: 'completed_date', order: 'ASC'},
};
