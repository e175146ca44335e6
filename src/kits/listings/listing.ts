import {type Optional} from '@/runtime/net';

export type ListingRecommendation = Optional<{
  type: 'PRICING' | 'STOCK' | (string & {});
  /** Names the model that worked it out. */
  modelType: string;
  /** The recommended price in rupees, or the recommended stock in units. */
  value: number | string;
  /** The insight's id. */
  key: string;
  entityId: string;
  listingDrr: number | string;
}>;

/** A figure below the card. */
export type ListingPanel = Optional<{
  key: string;
  title: string;
  value: number | string;
  boxed: boolean;
  /** The value is an amount in rupees. */
  currency: boolean;
}>;

/** How the listing stands in the programme for products of assured quality. */
export type ListingTier = 'none' | 'eligible' | 'surelane' | 'debadged';

/** A listing as the server sums it up. */
export interface ListingRecord extends Optional<{
  osn: string;
  skuId: string;
  title: string;
  brand: string;
  vertical: string;
  status: string;
  lastModified: string | number;
  /** "null" where nobody has rated the product. */
  averageRating: string;
  reviews: number;
  lqsGrade: string;
  listingTier: ListingTier;
  isSurelaneEligible: boolean;
  warnings: string[];
  errors: string[];
  recommendations: ListingRecommendation[];
  panels: ListingPanel[];
  /** With places for the size. */
  imageUrl: string;
  mrp: number | string;
  /** The selling price. */
  ssp: number | string;
  /** With how many at once, and at which price for each, the product would sell better. */
  recommendedMinimumOrderQuantity: number;
  recommendedMinoqOsp: number;
  /** What that gains with each piece, in rupees. */
  benefits: number | string;
}> {
  /** The listing's id. */
  key: string;
}
