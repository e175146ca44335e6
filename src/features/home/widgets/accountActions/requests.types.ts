// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetAccountActionWidgetDocument = TypedDocumentNode<
  {
    homepageWidget: {
      key: string | null;
      title: string | null;
      icon_url: string | null;
      data: AccountAction[] | null;
    } | null;
  },
  {widgetId: string}
>;

export type AccountAction = {
  title: string | null;
  cta: {link: string | null; title: string | null} | null;
};
