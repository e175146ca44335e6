// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type DashboardGetBannersDocument = TypedDocumentNode<
  {homepageBanners: {banners: Banner[] | null} | null},
  object
>;

export type Banner = {
  rowId: string | null;
  image_url: string;
  promotion_name: string | null;
  cta: {link: string | null; action: string | null} | null;
};
