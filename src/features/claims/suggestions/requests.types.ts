// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {
  type OrderFilter,
  type PaginationArgs,
  type OrderSortByDateArgs,
} from '@/runtime/graphql/inputs.types';
import {type ReturnLine} from '../shared/requests.types';

/** Numbers are sent as texts. */

export type PaymentsTvgAppGetOrdersByFilterDocument = TypedDocumentNode<
  {
    getOrdersByFilter: {
      has_more: boolean | null;
      return_item_list: Array<ReturnLine> | null;
    } | null;
  },
  {
    filter?: OrderFilter | null;
    pagination?: PaginationArgs | null;
    sort_by?: OrderSortByDateArgs | null;
  }
>;
