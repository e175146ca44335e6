// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetFeatureLaunchDocument = TypedDocumentNode<
  {
    featureLaunchData: {
      key: string | null;
      title: string | null;
      icon_url: string | null;
      data: FeatureLaunch[] | null;
    } | null;
  },
  object
>;

export type FeatureLaunch = {
  title: string | null;
  image_url: string[] | null;
  cta: {link: string | null; title: string | null; action: string | null} | null;
};
