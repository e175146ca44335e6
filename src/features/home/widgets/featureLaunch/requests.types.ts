// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetFeatureLaunchQueryVariables = object;

export type DashboardGetFeatureLaunchQuery = {
  featureLaunchData: {
    title: string | null;
    icon_url: string | null;
    data: Array<FeatureLaunch> | null;
  } | null;
};

export type FeatureLaunch = {
  title: string | null;
  image_url: Array<string> | null;
  cta: {link: string | null; title: string | null} | null;
};

export type DashboardGetFeatureLaunchDocument = TypedDocumentNode<
  DashboardGetFeatureLaunchQuery,
  DashboardGetFeatureLaunchQueryVariables
>;
