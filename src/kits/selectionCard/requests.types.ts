// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type GetOpportunityImpactBody} from '@/runtime/graphql/inputs.types';

export type SelectionGetProductOpportunityImpactQueryVariables = {
  body?: GetOpportunityImpactBody | null | undefined;
};

export type SelectionGetProductOpportunityImpactQuery = {
  selection_getProductOpportunityImpact: SelectionImpact | null;
};

export type SelectionImpact = {
  percentage_growth: number | null;
  listing_count30d: number | null;
  units30d: number | null;
  gmv30d: number | null;
};

export type SelectionGetProductOpportunityImpactDocument = TypedDocumentNode<
  SelectionGetProductOpportunityImpactQuery,
  SelectionGetProductOpportunityImpactQueryVariables
>;
