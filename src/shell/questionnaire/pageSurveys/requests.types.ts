// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type FeedbackConfigQueryVariables = object;

export type FeedbackConfigQuery = {
  getFeedbackConfig: {
    questionOrderMap: unknown;
    webFeedbackList: Array<PageSurvey> | null;
    appFeedbackList: Array<PageSurvey> | null;
  } | null;
};

export type PageSurvey = {featureName: string | null; discoveryId: string | null; page: string};

export type FeedbackConfigDocument = TypedDocumentNode<
  FeedbackConfigQuery,
  FeedbackConfigQueryVariables
>;
