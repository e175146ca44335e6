// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetFeatureLaunchDocument = TypedDocumentNode<
  {
    featureLaunchData: {
      title: string | null;
      icon_url: string | null;
      data: Array<FeatureLaunch> | null;
    } | null;
  },
  object
>;

export type FeatureLaunch = {
  title: string | null;
  image_url: Array<string> | null;
  cta: {link: string | null; title: string | null} | null;
};
