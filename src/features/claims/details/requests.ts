import {saidOnce, type Sending} from '@/kits/conversation';
import {gql, mutate, query, type VariablesOf} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {
  type PaymentsTvgAppGetClaimConversationDocument,
  type PaymentsTvgAppGetClaimDetailsDocument,
  type PaymentsTvgAppUpdateTvgClaimConversationDocument,
} from './requests.types';

export const GET_CLAIM_DETAILS: PaymentsTvgAppGetClaimDetailsDocument = gql`
  query Payments_TVG_App_getClaimDetails($claim_id: String!) {
    getClaimDetails(claim_id: $claim_id) {
      ...Claim
    }
  }
  fragment Claim on ClaimsClaimDetails {
    claim_id
    created_at
    claim_history {
      status
      updated_at
    }
    claim_amount
    unit_price
    sku
    product_image
    tns_rejected
    return_type
    reopen
    status
    reopen_reason
    parent_incident_ids
    product_details
    updated_at
    incident_id
    order_id
    order_item_id
    return_id
  }
`;

export const GET_CLAIM_CONVERSATION: PaymentsTvgAppGetClaimConversationDocument = gql`
  query Payments_TVG_App_getClaimConversation($incident_id: String!, $parent_incident_id: String) {
    getClaimConversation(incident_id: $incident_id, parent_incident_id: $parent_incident_id) {
      parentThread {
        ...Incident
        threads {
          rowId: id
        }
      }
      incidentThread {
        ...Incident
        actionsAllowed {
          REOPEN
          REPLY
        }
      }
    }
  }
  fragment Incident on ClaimsIncident {
    createdDate
    additionalFields {
      name
      value
    }
    referenceNumber
    resolvedDate
    displayStatus
    lastUpdatedDate
    attachments {
      ...IncidentFile
    }
    threads {
      text
      createdBy
      contentType
      createdDate
    }
  }
  fragment IncidentFile on ClaimsIncidentFile {
    id
    fileName
    createdDate
    size
    updatedDate
  }
`;

/** The status is "updated" once the reply is there. */
const UPDATE_CONVERSATION: PaymentsTvgAppUpdateTvgClaimConversationDocument = gql`
  mutation Payments_TVG_App_updateTvgClaimConversation(
    $incident_id: String!
    $thread: UpdateThread!
    $attachments: [UpdateAttachment!]!
  ) {
    updateTvgClaimConversation(
      incident_id: $incident_id
      thread: $thread
      attachments: $attachments
    ) {
      status
    }
  }
`;

export function replyToClaim(reply: VariablesOf<typeof UPDATE_CONVERSATION>, sending?: Sending) {
  const {incident_id} = reply;
  const read = async () =>
    dataOf(await query(GET_CLAIM_CONVERSATION, {incident_id})).getClaimConversation?.incidentThread;
  return mutate(UPDATE_CONVERSATION, reply, {
    changes: 'claims',
    refusal: ({updateTvgClaimConversation: answer}) =>
      answer?.status !== 'updated' && 'Something went wrong',
    once: saidOnce(incident_id, reply, read, sending),
  });
}
