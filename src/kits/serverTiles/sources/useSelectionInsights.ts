import {useGQLQuery} from '@/runtime/graphql';
import {GET_TOP_VERTICALS} from '../requests';
import {numbered, type TileData} from './tileData';

/** The verticals that sell best, and those that have sold out. */
export function useSelectionInsights(): TileData {
  const [{data, loading}] = useGQLQuery(GET_TOP_VERTICALS);
  const {insights} = data?.selection_getSelectionInsightTopVerticals ?? {};
  const verticalsOf = (type: string) =>
    insights?.find(({insight_type}) => insight_type === type)?.top_verticals ?? [];
  const topSellers = verticalsOf('best_seller_recommendation');
  const soldOuts = verticalsOf('out_of_stock_product_recommendation');
  return {
    loading,
    figures:
      topSellers.length || soldOuts.length
        ? {...numbered('topSeller', topSellers), ...numbered('soldOut', soldOuts)}
        : null,
  };
}
