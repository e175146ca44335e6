// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetMetadataQueryVariables = object;

export type HomepageGetMetadataQuery = {
  sellerState: string | null;
  homepageMetaData: {widgets: Array<HomepageWidget> | null} | null;
};

export type HomepageWidget = {key: string};

export type HomepageGetMetadataDocument = TypedDocumentNode<
  HomepageGetMetadataQuery,
  HomepageGetMetadataQueryVariables
>;
