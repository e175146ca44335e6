import {useGQLQuery} from '@/runtime/graphql';
import {GET_GMV_LOSS, GET_QUALITY_INSIGHTS_IMAGES, GET_SELLER_METRICS} from '../requests';
import {figureText, numbered, type TileData} from './tileData';

/** How good the seller's products are, as a score and in a word. */
export function useSellerMetrics(): TileData {
  const [{data, loading}] = useGQLQuery(GET_SELLER_METRICS);
  const {seller_score: score, rating_level} = data?.sellerMetrics ?? {};
  if (score == null) return {loading, figures: null};
  const ratingLevel = rating_level ?? undefined;
  return {loading, figures: {sellerScore: figureText(score), ratingLevel}};
}

/** What returns of bad products cost the seller, with pictures of the worst. */
export function useGmvLoss(): TileData {
  const [loss] = useGQLQuery(GET_GMV_LOSS);
  const [images] = useGQLQuery(GET_QUALITY_INSIGHTS_IMAGES);
  const value = loss.data?.getGmvLoss?.aggregations?.[0]?.buckets?.[0]?.value;
  const products = images.data?.getQualityReturnRecommendations;
  const loading = loss.loading || images.loading;
  if (value == null || !products) return {loading, figures: null};
  const pictures = products.map(({firstImageUrl}) => firstImageUrl ?? '');
  return {loading, figures: {gmvLoss: figureText(value), ...numbered('url', pictures)}};
}
