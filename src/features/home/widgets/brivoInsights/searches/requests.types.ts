// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type SelectionGetRecommendedSearchVerticalsQueryVariables = object;

export type SelectionGetRecommendedSearchVerticalsQuery = {
  selection_getRecommendedSearchVerticals: {verticals: Array<string> | null} | null;
};

export type SelectionGetSearchResultsTableDataV2QueryVariables = {
  pageSize?: number | null | undefined;
  pageNo?: number | null | undefined;
  filterBy1?: string | null | undefined;
  filterBy2?: string | null | undefined;
  filter_on?: string | null | undefined;
};

export type SelectionGetSearchResultsTableDataV2Query = {
  vertical1: Searches | null;
  vertical2: Searches | null;
};

export type Searches = {globalData: Array<{query: string}> | null};

export type SelectionGetRecommendedSearchVerticalsDocument = TypedDocumentNode<
  SelectionGetRecommendedSearchVerticalsQuery,
  SelectionGetRecommendedSearchVerticalsQueryVariables
>;

export type SelectionGetSearchResultsTableDataV2Document = TypedDocumentNode<
  SelectionGetSearchResultsTableDataV2Query,
  SelectionGetSearchResultsTableDataV2QueryVariables
>;
