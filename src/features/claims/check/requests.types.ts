// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type ReturnLine} from '../shared/requests.types';

export type PaymentsTvgAppGetOrderSearchDocument = TypedDocumentNode<
  {getOrderSearch: {return_item_list: ReturnLine[] | null} | null},
  {searchBy: string; query: string}
>;
