import {fulfilmentText} from '@/kits/listings';
import {apiPath, MakeRequest} from '@/runtime/net';
import {type LqsComparison, type LqsRecoSuggestions} from './records';

/** The lists know the listing's fulfilment only by the name that sellers read. */
const serviceProfileOf = (label?: string) =>
  Object.keys(fulfilmentText).find(profile => fulfilmentText[profile] === label);

export const fetchLqsComparison = (listing_id: string, fulfilmentType?: string) =>
  MakeRequest<LqsComparison>({
    method: 'post',
    changes: 'nothing',
    path: apiPath`/listings/detail/${listing_id}/lqs_comparison_with_top_competitors`,
    body: {
      listing_id,
      service_profile: serviceProfileOf(fulfilmentType),
      fields: ['act_ratings', 'act_returns', 'ml_ratings', 'ml_returns'],
    },
  });

interface LossReply {
  insights_data?: {
    customer_return?: {
      data?: {insight_attributes?: {listing_loss_amount?: number | null} | null}[] | null;
    } | null;
  } | null;
}

export const fetchLqsGmvLoss = (listingId: string) =>
  MakeRequest<LossReply>({path: apiPath`/recommendation/returns/${listingId}`});

/** In rupees; 0 where nothing is known. */
export const lossOf = (reply: LossReply | null): number =>
  reply?.insights_data?.customer_return?.data?.[0]?.insight_attributes?.listing_loss_amount || 0;

export const fetchLqsRecoSuggestions = (
  vertical: string | null | undefined,
  return_sub_reason: string,
  listing_id: string,
) =>
  MakeRequest<LqsRecoSuggestions>({
    path: '/listings/returns/recommendations',
    params: {vertical, return_sub_reason, listing_id},
  });

/** Tells that the seller takes the advice. */
export const updateLqsRecoAdoption = (listing_id: string, return_sub_reason: string) =>
  MakeRequest({
    method: 'post',
    changes: 'nobody sees',
    path: '/listings/returns/recommendations/action',
    body: {listing_id, return_sub_reason, action: 'ACKNOWLEDGED'},
  });
