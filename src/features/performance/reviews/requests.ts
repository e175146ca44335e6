import {MakeRequest, type Optional, readReply, type RequestResult} from '@/runtime/net';

type Card = Optional<{
  title: string;
  sub_title: string;
  image_url: string;
  primary_callout: string;
  secondary_callout: string;
  action_link: string;
}>;

type ProductReviewPage = Optional<{
  title: string;
  sub_title: string;
  reviews: Optional<{cards: Card[]; next_page_id: string | number; has_more: boolean}>;
}>;

export interface Review extends Card {
  id: string;
}

export interface ReviewPage {
  head: Pick<ProductReviewPage, 'title' | 'sub_title'>;
  reviews: Review[];
  nextPageId: string;
  hasMore: boolean;
}

const PAGE_SIZE = 10;

/** `query` is what the link says: it decides which reviews there are. */
export async function fetchReviews(
  pageId: string | null,
  query: object,
): Promise<RequestResult<ReviewPage>> {
  const result = await MakeRequest<ProductReviewPage>({
    path: 'metrics/widget/PRODUCT_REVIEW',
    params: {...query, page_size: PAGE_SIZE, ...(pageId && {page_id: pageId})},
  });
  return readReply(result, ({reviews, ...head}) => {
    const cards = reviews?.cards ?? [];
    // Where the server doesn't name the next page, pages are counted: the first has no number.
    const next = reviews?.next_page_id || Number(pageId) + 1;
    const seemsFull = pageId === null || cards.length >= PAGE_SIZE;
    return {
      head,
      // Reviews have no ids, and two buyers may well write the same.
      reviews: cards.map((card, index) => ({...card, id: `${pageId} ${index}`})),
      nextPageId: String(next),
      hasMore: cards.length > 0 && !Number.isNaN(next) && (reviews?.has_more ?? seemsFull),
    };
  });
}
