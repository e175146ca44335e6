// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetSelectionListDocument = TypedDocumentNode<
  {getHomePageUiConfig: SelectionConfig | null},
  object
>;

export type SelectionConfig = {
  title: string | null;
  icon: string | null;
  selectionWidget: {
    list: Array<{
      heading: string | null;
      isVisible: boolean | null;
      children: SelectionChild[] | null;
    }> | null;
  } | null;
};

export type SelectionChild = {
  rowId: string | null;
  text: string | null;
  boldText: string | null;
  tag: string | null;
  rightIcon: string | null;
  mobileDeepLink: string | null;
  dcsCheck: string | null;
  start_date: string | null;
  end_date: string | null;
};
