// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type GetBottomNavDocument = TypedDocumentNode<
  {getBottomNav: Array<ServerTab | null> | null},
  object
>;

export type ServerTab = {
  name: string;
  label: string;
  icon: string | null;
  trackingData: {
    name: string;
    events: string[] | null;
    additionalProperties: {Year: string | null; type: string | null} | null;
  } | null;
};
