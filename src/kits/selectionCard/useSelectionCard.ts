import {textMatch} from '@/kits/insightSearch';
import {useGQLQuery} from '@/runtime/graphql';
import {GET_SELLER_DATA} from './requests';

const filters = [
  textMatch('impact_level', 'SELLER'),
  textMatch('insight_sub_type', 'msku_recommendation'),
];

export function useSelectionCard() {
  const [{data, ...state}, actions] = useGQLQuery(GET_SELLER_DATA, {variables: {body: {filters}}});
  return [{...state, data: data?.selection_getProductOpportunityImpact}, actions] as const;
}
