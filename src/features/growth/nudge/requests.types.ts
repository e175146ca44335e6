// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type GetNudgeDataDocument = TypedDocumentNode<
  {
    metrics_monetisationPlansNudge:
      | ({
          nudgeId: string;
          nudgeType: string;
          header: string | null;
          description: string | null;
          image_url: string | null;
          redirectionCta: string | null;
        } & (
          | {redirectionCategory: string | null; redirectionPlanType: string | null}
          | {planCategory: string | null; planId: number | null}
        ))
      | null;
  },
  {context?: string | null; dismissedNudges?: Array<string | null> | null}
>;

export type MetricsMonetisationCreatePaymentLinkDocument = TypedDocumentNode<
  {metrics_monetisationCreatePaymentLink: {client_req_id: string | null} | null},
  {planId?: number | null; redirectionUrl?: string | null; cancelUrl?: string | null}
>;
