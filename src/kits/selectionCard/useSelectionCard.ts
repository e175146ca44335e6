import {useGQLQuery} from '@/runtime/graphql';
import {GET_SELLER_DATA} from './requests';

const has = (field_name: string, value: string) => ({
  filter_type: 'TEXT_MATCH',
  field_name,
  values: [value],
});

const filters = [has('impact_level', 'SELLER'), has('insight_sub_type', 'msku_recommendation')];

export function useSelectionCard() {
  const [{data, ...state}, actions] = useGQLQuery(GET_SELLER_DATA, {variables: {body: {filters}}});
  return [{...state, data: data?.selection_getProductOpportunityImpact}, actions] as const;
}
