// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type GetOpportunityImpactBody = {
  filters?: Array<OpportunityFilter | null | undefined> | null | undefined;
};

export type OpportunityFilter = {
  filter_type?: string | null | undefined;
  field_name?: string | null | undefined;
  values?: Array<string | null | undefined> | null | undefined;
};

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
