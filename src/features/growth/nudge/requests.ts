import {gql, mutate} from '@/runtime/graphql';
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

const CREATE_PAYMENT_LINK: MetricsMonetisationCreatePaymentLinkDocument = gql`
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

/** The seller comes back to `returnUrl`, paid or not. A link that nobody follows costs nothing. */
export const createPaymentLink = (planId: number | null, returnUrl: string) =>
  mutate(
    CREATE_PAYMENT_LINK,
    {planId, redirectionUrl: returnUrl, cancelUrl: returnUrl},
    {
      changes: 'nothing if sent twice',
      refusal: reply =>
        !reply.metrics_monetisationCreatePaymentLink?.client_req_id && 'Something went wrong',
    },
  );
