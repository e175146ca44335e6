import {gql} from '@/runtime/graphql';
import {
  type GetNudgeDataDocument,
  type MetricsMonetisationCreatePaymentLinkDocument,
} from './requests.types';

export const GET_NUDGE_DATA: GetNudgeDataDocument = gql`
  query getNudgeData($context: String, $dismissedNudges: [String]) {
    metrics_monetisationPlansNudge(context: $context, dismissedNudges: $dismissedNudges) {
      nudgeId
      nudgeType
      header
      description
      image_url
      redirectionCta
      ... on TofuNudge {
        redirectionCategory
        redirectionPlanType
      }
      ... on CompletePaymentNudge {
        planCategory
        planId
      }
    }
  }
`;

export const CREATE_PAYMENT_LINK: MetricsMonetisationCreatePaymentLinkDocument = gql`
  mutation Metrics_monetisationCreatePaymentLink(
    $planId: Int
    $redirectionUrl: String
    $cancelUrl: String
  ) {
    metrics_monetisationCreatePaymentLink(
      plan_id: $planId
      redirection_url: $redirectionUrl
      cancel_url: $cancelUrl
    ) {
      client_req_id
    }
  }
`;
