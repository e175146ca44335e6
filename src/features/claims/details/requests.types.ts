// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type UpdateThread, type UpdateAttachment} from '@/runtime/graphql/inputs.types';

export type PaymentsTvgAppGetClaimDetailsQueryVariables = {
  claim_id: string;
};

export type PaymentsTvgAppGetClaimDetailsQuery = {getClaimDetails: Claim | null};

export type Claim = {
  claim_id: string;
  created_at: string | null;
  claim_amount: number | null;
  unit_price: number | null;
  sku: string | null;
  product_image: string | null;
  return_type: string | null;
  status: string | null;
  parent_incident_ids: Array<string> | null;
  product_details: string | null;
  incident_id: string | null;
  order_id: string | null;
  order_item_id: string | null;
  return_id: string | null;
  claim_history: Array<{status: string | null; updated_at: string | null}> | null;
};

export type PaymentsTvgAppGetClaimConversationQueryVariables = {
  incident_id: string;
  parent_incident_id?: string | null | undefined;
};

export type PaymentsTvgAppGetClaimConversationQuery = {
  getClaimConversation: {
    parentThread: Incident | null;
    incidentThread: ({actionsAllowed: {REPLY: boolean | null} | null} & Incident) | null;
  } | null;
};

export type Incident = {
  referenceNumber: string;
  attachments: Array<IncidentFile> | null;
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
};

export type PaymentsTvgAppUpdateTvgClaimConversationMutationVariables = {
  incident_id: string;
  thread: UpdateThread;
  attachments: Array<UpdateAttachment>;
};

export type PaymentsTvgAppUpdateTvgClaimConversationMutation = {
  updateTvgClaimConversation: {status: string | null} | null;
};

export type PaymentsTvgAppGetClaimDetailsDocument = TypedDocumentNode<
  PaymentsTvgAppGetClaimDetailsQuery,
  PaymentsTvgAppGetClaimDetailsQueryVariables
>;

export type PaymentsTvgAppGetClaimConversationDocument = TypedDocumentNode<
  PaymentsTvgAppGetClaimConversationQuery,
  PaymentsTvgAppGetClaimConversationQueryVariables
>;

export type PaymentsTvgAppUpdateTvgClaimConversationDocument = TypedDocumentNode<
  PaymentsTvgAppUpdateTvgClaimConversationMutation,
  PaymentsTvgAppUpdateTvgClaimConversationMutationVariables
>;
