// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetWidgetDocument = TypedDocumentNode<
  {
    homepageWidget: {
      key: string | null;
      title: string | null;
      icon_url: string | null;
      data: LearningVideo[] | null;
    } | null;
  },
  {widgetId: string}
>;

export type LearningVideo = {
  title: string | null;
  tag: string | null;
  type: string | null;
  cta: {link: string | null} | null;
};
