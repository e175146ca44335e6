// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type SearchFilter} from '@/runtime/graphql/inputs.types';

export type UpdateSurelaneDocument = TypedDocumentNode<
  {metrics_updateSurelane: {success: boolean | null} | null},
  {searchFilters: SearchFilter; listingIds: string[]; action: string; count: number}
>;
