import {gql, type TypedDocumentNode} from '@apollo/client';
import {formatIndianShortNumber} from '@/ui/format';
import {useGQLQuery} from '@/runtime/graphql';
import {numbered, type TileData} from './tileData';

interface SellerMetrics {
  sellerMetrics: {seller_score: number | string | null; rating_level: string | null} | null;
}

const GET_SELLER_METRICS: TypedDocumentNode<SellerMetrics, object> = gql`
  query Lqs_getSellerMetrics {
    sellerMetrics {
      seller_score
      rating_level
    }
  }
`;

/** How good the seller's products are, as a score and in a word. */
export function useSellerMetrics(): TileData {
  const [{data, loading}] = useGQLQuery(GET_SELLER_METRICS);
  const {seller_score: score, rating_level} = data?.sellerMetrics ?? {};
  if (score === null || score === undefined) return {loading, figures: null};
  const ratingLevel = rating_level ?? undefined;
  return {loading, figures: {sellerScore: formatIndianShortNumber(score), ratingLevel}};
}

interface GmvLoss {
  getGmvLoss: {
    aggregations: {buckets: {value: number | string | null}[] | null}[] | null;
  } | null;
}

const GET_GMV_LOSS: TypedDocumentNode<GmvLoss, object> = gql`
  query Selection_getGmvLoss {
    getGmvLoss {
      aggregations {
        buckets {
          value
        }
      }
    }
  }
`;

interface WorstProducts {
  getQualityReturnRecommendations: {firstImageUrl: string | null}[] | null;
}

const GET_QUALITY_INSIGHTS_IMAGES: TypedDocumentNode<WorstProducts, object> = gql`
  query GetTop3QualityReturnRecommendations {
    getQualityReturnRecommendations(pageNumber: 0, pageSize: 3) {
      firstImageUrl
    }
  }
`;

/** What returns of bad products cost the seller, with pictures of the worst. */
export function useGmvLoss(): TileData {
  const [loss] = useGQLQuery(GET_GMV_LOSS);
  const [images] = useGQLQuery(GET_QUALITY_INSIGHTS_IMAGES);
  const value = loss.data?.getGmvLoss?.aggregations?.[0]?.buckets?.[0]?.value;
  const products = images.data?.getQualityReturnRecommendations;
  const loading = loss.loading || images.loading;
  if (value === null || value === undefined || !products) return {loading, figures: null};
  const pictures = products.map(({firstImageUrl}) => firstImageUrl ?? '');
  return {
    loading,
    figures: {gmvLoss: formatIndianShortNumber(value), ...numbered('url', pictures)},
  };
}
