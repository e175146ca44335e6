import {gql, type TypedDocumentNode} from '@apollo/client';
import {useGQLQuery} from '@/runtime/graphql';

/** What selling recommended products has brought the seller. */
export interface SelectionImpact {
  /** Per cent of the seller's sales. */
  percentage_growth: number | null;
  /** The figures below are of the last 30 days. */
  listing_count30d: number | null;
  units30d: number | null;
  gmv30d: number | null;
}

interface Reply {
  selection_getProductOpportunityImpact: SelectionImpact | null;
}

interface Filter {
  filter_type: 'TEXT_MATCH';
  field_name: string;
  values: string[];
}

const GET_SELLER_DATA: TypedDocumentNode<Reply, {body: {filters: Filter[]}}> = gql`
  query Selection_getProductOpportunityImpact($body: GetOpportunityImpactBody) {
    selection_getProductOpportunityImpact(body: $body) {
      percentage_growth
      listing_count30d
      units30d
      gmv30d
    }
  }
`;

const has = (field_name: string, value: string): Filter => ({
  filter_type: 'TEXT_MATCH',
  field_name,
  values: [value],
});

const filters = [has('impact_level', 'SELLER'), has('insight_sub_type', 'msku_recommendation')];

export function useSelectionCard() {
  const [{data, ...state}, actions] = useGQLQuery(GET_SELLER_DATA, {variables: {body: {filters}}});
  return [{...state, data: data?.selection_getProductOpportunityImpact}, actions] as const;
}
