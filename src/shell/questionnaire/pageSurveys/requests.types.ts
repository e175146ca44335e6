// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type FeedbackConfigDocument = TypedDocumentNode<
  {
    getFeedbackConfig: {
      questionOrderMap: unknown;
      webFeedbackList: PageSurvey[] | null;
      appFeedbackList: PageSurvey[] | null;
    } | null;
  },
  object
>;

export type PageSurvey = {featureName: string | null; discoveryId: string | null; page: string};
