// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type UpdateAttachment, type UpdateThread} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetClaimDetailsDocument = TypedDocumentNode<
  {getClaimDetails: Claim | null},
  {claim_id: string}
>;

export type Claim = {
  claim_id: string;
  created_at: string | null;
  claim_history: Array<{status: string | null; updated_at: string | null}> | null;
  claim_amount: number | null;
  unit_price: number | null;
  sku: string | null;
  product_image: string | null;
  tns_rejected: boolean | null;
  return_type: string | null;
  reopen: boolean | null;
  status: string | null;
  reopen_reason: string | null;
  parent_incident_ids: string[] | null;
  product_details: string | null;
  updated_at: string | null;
  incident_id: string | null;
  order_id: string | null;
  order_item_id: string | null;
  return_id: string | null;
};

export type PaymentsTvgAppGetClaimConversationDocument = TypedDocumentNode<
  {
    getClaimConversation: {
      parentThread: (Incident & {threads: Array<{rowId: string | null}> | null}) | null;
      incidentThread:
        | (Incident & {actionsAllowed: {REOPEN: boolean | null; REPLY: boolean | null} | null})
        | null;
    } | null;
  },
  {incident_id: string; parent_incident_id?: string | null}
>;

export type Incident = {
  createdDate: string | null;
  additionalFields: Array<{name: string | null; value: string | null}> | null;
  referenceNumber: string;
  resolvedDate: string | null;
  displayStatus: string | null;
  lastUpdatedDate: string | null;
  attachments: IncidentFile[] | null;
  threads: Array<{
    text: string | null;
    createdBy: string | null;
    contentType: string | null;
    createdDate: string | null;
  }> | null;
};

export type IncidentFile = {
  id: string;
  fileName: string | null;
  createdDate: string | null;
  size: number | null;
  updatedDate: string | null;
};

export type PaymentsTvgAppUpdateTvgClaimConversationDocument = TypedDocumentNode<
  {updateTvgClaimConversation: {status: string | null} | null},
  {incident_id: string; thread: UpdateThread; attachments: UpdateAttachment[]}
>;
