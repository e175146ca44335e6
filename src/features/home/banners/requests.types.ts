// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetBannersQueryVariables = object;

export type DashboardGetBannersQuery = {homepageBanners: {banners: Array<Banner> | null} | null};

export type Banner = {
  image_url: string;
  promotion_name: string | null;
  cta: {link: string | null} | null;
};

export type DashboardGetBannersDocument = TypedDocumentNode<
  DashboardGetBannersQuery,
  DashboardGetBannersQueryVariables
>;
