// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetAccountActionWidgetQueryVariables = {
  widgetId: string;
};

export type HomepageGetAccountActionWidgetQuery = {
  homepageWidget: {
    title: string | null;
    icon_url: string | null;
    data: Array<AccountAction> | null;
  } | null;
};

export type AccountAction = {
  title: string | null;
  cta: {link: string | null; title: string | null; action: string | null} | null;
};

export type HomepageGetAccountActionWidgetDocument = TypedDocumentNode<
  HomepageGetAccountActionWidgetQuery,
  HomepageGetAccountActionWidgetQueryVariables
>;
