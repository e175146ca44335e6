// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type MppaymentAppGetTxnHistoryDocument = TypedDocumentNode<
  {getServiceTxnHistory: {payment_data_list: ServiceTxn[] | null} | null},
  object
>;

export type ServiceTxn = {
  service_name: string | null;
  total_amount: number | null;
  transaction_status: string | null;
  payment_date: string | null;
  payment_instrument: string | null;
  entity_id: string | null;
  service_details: string | null;
  invoice_status: string | null;
};
