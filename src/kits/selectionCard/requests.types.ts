// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type GetOpportunityImpactBody} from '@/runtime/graphql/inputs.types';

export type SelectionGetProductOpportunityImpactDocument = TypedDocumentNode<
  {selection_getProductOpportunityImpact: SelectionImpact | null},
  {body?: GetOpportunityImpactBody | null}
>;

export type SelectionImpact = {
  listing_count: number | null;
  percentage_growth: number | null;
  units: number | null;
  gmv: number | null;
  listing_count30d: number | null;
  units30d: number | null;
  gmv30d: number | null;
};
