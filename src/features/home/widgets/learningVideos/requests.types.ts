// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetWidgetQueryVariables = {
  widgetId: string;
};

export type HomepageGetWidgetQuery = {
  homepageWidget: {
    title: string | null;
    icon_url: string | null;
    data: Array<LearningVideo> | null;
  } | null;
};

export type LearningVideo = {
  title: string | null;
  tag: string | null;
  type: string | null;
  cta: {link: string | null} | null;
};

export type HomepageGetWidgetDocument = TypedDocumentNode<
  HomepageGetWidgetQuery,
  HomepageGetWidgetQueryVariables
>;
