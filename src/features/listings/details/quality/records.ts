import {type Optional} from '@/runtime/net';

export type LqsGradeDetail = Optional<{
  lqs_grade: string;
  /** Which figures are estimates: 1 the ratings, 2 the returns, 3 both. */
  is_derived_value: number;
  ratings_bm: number;
  returns_bm: number;
}>;

/** Why customers sent the product back. */
export type ReturnInsight = Optional<{
  reason: string;
  description: string;
  reason_sub_reason: string;
  cta_title: string;
  /** Above 0 there is advice. */
  count: number;
  action: string;
}>;

/** What the quality tab shows. */
export type QualityCardData = Optional<{
  lqs_grade_details_list: LqsGradeDetail[];
  return_insights: ReturnInsight[];
  customer_reviews: {pros?: {pivot?: string; text?: string}[] | null};
}>;

type Measure = Optional<{value: number}>;

/** Ratings in stars out of 5, returns in percent of the orders: counted, estimated, and last week's. */
type QualityMetrics = Optional<{
  listing_id: string;
  act_ratings: Measure;
  act_returns: Measure;
  ml_ratings: Measure;
  ml_returns: Measure;
  hist_ratings: Measure;
  hist_returns: Measure;
}>;

/** A product of another seller's that does very well. */
export type SimilarListing = Optional<{
  title: string;
  image_url: Record<string, string>;
  metrics: QualityMetrics[];
}>;

export type LqsComparison = Optional<{
  metrics: QualityMetrics[];
  similar_listings_details: SimilarListing[];
  /** What the next better grade asks for. */
  next_lqs_band: Optional<{listing_avg_rating: number; listing_rvp_percentage: number}>;
}>;

export type LqsRecoSuggestions = Optional<{
  amount_saved: number;
  recommendations: {title?: string; details?: string}[];
}>;
