// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {
  type OrderFilter,
  type OrderSortByDateArgs,
  type PaginationArgs,
} from '@/runtime/graphql/inputs.types';
import {type ReturnLine} from '../shared/requests.types';

export type PaymentsTvgAppGetOrdersByFilterDocument = TypedDocumentNode<
  {
    getOrdersByFilter: {
      return_item_list: Array<ReturnLine & {reason: string | null; status: string | null}> | null;
      has_more: boolean | null;
      next_page: string | null;
    } | null;
  },
  {
    filter?: OrderFilter | null;
    pagination?: PaginationArgs | null;
    sort_by?: OrderSortByDateArgs | null;
  }
>;
