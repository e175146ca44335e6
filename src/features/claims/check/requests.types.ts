// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type ReturnLine} from '../shared/requests.types';

export type PaymentsTvgAppGetOrderSearchDocument = TypedDocumentNode<
  {
    getOrderSearch: {
      return_item_list: Array<ReturnLine & CheckedLine> | null;
      has_more: boolean | null;
      next_page: string | null;
    } | null;
  },
  {searchBy: string; query: string}
>;

export type CheckedLine = {reason: string | null; shipment_expectation: string | null};
