// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type SelectionGetRecommendedSearchVerticalsDocument = TypedDocumentNode<
  {selection_getRecommendedSearchVerticals: {verticals: string[] | null} | null},
  object
>;

export type SelectionGetSearchResultsTableDataV2Document = TypedDocumentNode<
  {vertical1: Searches | null; vertical2: Searches | null},
  {
    pageSize?: number | null;
    pageNo?: number | null;
    filterBy1?: string | null;
    filterBy2?: string | null;
    filter_on?: string | null;
  }
>;

export type Searches = {globalData: Array<{query: string}> | null};
