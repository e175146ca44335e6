// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type GetNudgeDataQueryVariables = {
  context?: string | null | undefined;
  dismissedNudges?: Array<string | null | undefined> | null | undefined;
};

export type GetNudgeDataQuery = {
  metrics_monetisationPlansNudge:
    | {
        redirectionCategory: string | null;
        redirectionPlanType: string | null;
        nudgeId: string;
        nudgeType: string;
        header: string | null;
        description: string | null;
        image_url: string | null;
        redirectionCta: string | null;
      }
    | {
        planCategory: string | null;
        planId: number | null;
        nudgeId: string;
        nudgeType: string;
        header: string | null;
        description: string | null;
        image_url: string | null;
        redirectionCta: string | null;
      }
    | null;
};

export type MetricsMonetisationCreatePaymentLinkMutationVariables = {
  planId?: number | null | undefined;
  redirectionUrl?: string | null | undefined;
  cancelUrl?: string | null | undefined;
};

export type MetricsMonetisationCreatePaymentLinkMutation = {
  metrics_monetisationCreatePaymentLink: {client_req_id: string | null} | null;
};

export type GetNudgeDataDocument = TypedDocumentNode<GetNudgeDataQuery, GetNudgeDataQueryVariables>;

export type MetricsMonetisationCreatePaymentLinkDocument = TypedDocumentNode<
  MetricsMonetisationCreatePaymentLinkMutation,
  MetricsMonetisationCreatePaymentLinkMutationVariables
>;
