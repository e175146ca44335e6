// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type InsightMeta = {
  action?: string | null | undefined;
  reason?: string | null | undefined;
  insight_sub_types?: Array<InsightUpdateGroup> | null | undefined;
  insight_super_types?: Array<InsightUpdateGroup> | null | undefined;
};

export type InsightUpdateGroup = {
  type?: string | null | undefined;
  data?: Array<InsightUpdateChoice> | null | undefined;
};

export type InsightUpdateChoice = {
  insight_id?: string | null | undefined;
  insight_sub_type?: string | null | undefined;
  attributes?: Array<InsightUpdateChange> | null | undefined;
};

export type InsightUpdateChange = {
  action?: string | null | undefined;
  granular_key?: string | null | undefined;
  granular_value?: string | null | undefined;
  actionable_key_name?: string | null | undefined;
  actionable_key_value?: string | null | undefined;
  metaDataString?: string | null | undefined;
};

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
