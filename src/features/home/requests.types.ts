// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type HomepageGetMetadataDocument = TypedDocumentNode<
  {homepageMetaData: {widgets: HomepageWidget[] | null} | null; sellerState: string | null},
  object
>;

export type HomepageWidget = {key: string};
