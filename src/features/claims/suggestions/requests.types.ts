// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type ReturnLine} from '../shared/requests.types';

export type OrderFilter = {
  return_substatus?: Array<string | null | undefined> | null | undefined;
};

/** Numbers are sent as texts. */
export type PaginationArgs = {
  starting_page?: string | null | undefined;
  page_size?: string | null | undefined;
};

export type OrderSortByDateArgs = {
  field?: string | null | undefined;
  order?: string | null | undefined;
};

export type PaymentsTvgAppGetOrdersByFilterQueryVariables = {
  filter?: OrderFilter | null | undefined;
  pagination?: PaginationArgs | null | undefined;
  sort_by?: OrderSortByDateArgs | null | undefined;
};

export type PaymentsTvgAppGetOrdersByFilterQuery = {
  getOrdersByFilter: {has_more: boolean | null; return_item_list: Array<ReturnLine> | null} | null;
};

export type PaymentsTvgAppGetOrdersByFilterDocument = TypedDocumentNode<
  PaymentsTvgAppGetOrdersByFilterQuery,
  PaymentsTvgAppGetOrdersByFilterQueryVariables
>;
