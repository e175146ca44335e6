// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type InsightMeta} from '@/runtime/graphql/inputs.types';

export type InsightUpdateMutationVariables = {
  viewId?: string | null | undefined;
  insightMeta?: InsightMeta | null | undefined;
  insightType?: string | null | undefined;
  documentName?: string | null | undefined;
};

export type InsightUpdateMutation = {
  metrics_insightUpdate: {insightUpdated: boolean | null} | null;
};

export type InsightUpdateDocument = TypedDocumentNode<
  InsightUpdateMutation,
  InsightUpdateMutationVariables
>;
