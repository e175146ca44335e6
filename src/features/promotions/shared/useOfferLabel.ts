import {useGQLQuery} from '@/runtime/graphql';
import {PROMOTION_CONFIG} from './requests';

const variables = {bucket: 'seller-dashboard-promotions-config'};

/** The picture and texts of an offer's label. All offers share one request. */
export function useOfferLabel(name: string | null) {
  const [{data}] = useGQLQuery(PROMOTION_CONFIG, {variables, stands: true});
  const labels = data?.promotions_getPromotionsConfig?.promotionLabelConfig;
  return labels?.find(({promotionLabel}) => promotionLabel === name);
}
