import {apiPath, MakeRequest, type Optional, readReply, type RequestResult} from '@/runtime/net';
import {sortByOrder} from '@/runtime/util';

/** The listings that buyers see, and those still on their way to the store. */
export type StatusType = 'On store' | 'Off store';

/** How many listings have a status. */
export interface StatusCard extends Optional<{
  title: string;
  value: number | string;
  order: number | string;
}> {
  key: string;
}

/** A group of listings that a recommendation is about. */
export type RecommendationPanel = StatusCard &
  Optional<{
    /** Where it leads; to the listings when not given. */
    pageName: string;
    /** JSON text of `{status, label, searchFilter}`. */
    requestParam: string;
  }>;

export interface RecommendationCard extends Optional<{
  title: string;
  subTitle: string;
  description: string;
  imageUrl: string;
  order: number | string;
  /** JSON text of filters for the product requests: a card that has it opens them. */
  requestParam: string;
  panels: RecommendationPanel[];
}> {
  key: string;
}

interface Cards<Card> {
  cards?: Card[] | null;
}

const cardsOf = async <Card extends StatusCard>(reply: Promise<RequestResult<Cards<Card>>>) =>
  readReply(await reply, ({cards}) => sortByOrder(cards));

export const fetchMetadata = (statustype: string) =>
  cardsOf<StatusCard>(MakeRequest({path: '/listings/metadata', params: {statustype}}));

const groups: Record<StatusType, string> = {
  'On store': 'Listing status meta',
  'Off store': 'OFF_STORE_META_CARD',
};

export const fetchRecommendations = (statusType: StatusType) =>
  cardsOf<RecommendationCard>(
    MakeRequest({path: apiPath`/listings/v2/listingCard/${groups[statusType]}`}),
  );
