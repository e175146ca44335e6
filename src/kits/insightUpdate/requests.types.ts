// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type InsightMeta} from '@/runtime/graphql/inputs.types';

export type InsightUpdateDocument = TypedDocumentNode<
  {metrics_insightUpdate: {insightUpdated: boolean | null} | null},
  {
    viewId?: string | null;
    insightMeta?: InsightMeta | null;
    insightType?: string | null;
    documentName?: string | null;
  }
>;
