import {type Optional} from '@/runtime/net';

export type ProductInfo = Optional<{title: string; image: string}>;

export interface BuyerQuestion extends Optional<{
  /** Bookmarked: the star. */
  isBookmark: boolean;
  productInfo: ProductInfo;
  listingInfo: Optional<{listing_id: string}>;
}> {
  questionDetail: Optional<{
    text: string;
    productId: string;
    answerDetails: Optional<{text: string; moderatorComment: string}>[];
  }> & {id: string};
}

/** A product with questions of one status. */
export interface QuestionedProduct extends Optional<{productInfo: ProductInfo}> {
  answeredProductListInfo: {productId: string; answersCount?: number | null};
}

export type QuestionPage<Row> = Optional<{
  data: Row[];
  hasMore: boolean;
  total: number;
}>;
