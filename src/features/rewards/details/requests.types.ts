// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Reward} from '../shared/requests.types';

export type RewardDetails = Reward & {
  last_updated_text: string | null;
  reward_summary: {
    id: string;
    seller_reward_status: string | null;
    title: string | null;
    reward_type: string | null;
    reward_sub_type: string | null;
    optin_status: string | null;
    optin_end_date: string | null;
    payout_date: string | null;
    payout_text: string | null;
    payout_disclaimer_text: string | null;
  } | null;
  payout_terms: Array<{text: string | null}> | null;
  reward_criteria: {criteria_list: Array<{text: string | null}> | null} | null;
  rewards_callout_info: {text: string | null; type: string | null} | null;
} & (
    | {
        progress: Array<{
          header: string | null;
          count: string | null;
          description: {text: string | null; type: string | null; status: string | null} | null;
        }> | null;
      }
    | {
        progress: Array<{
          level: string | null;
          status: string | null;
          display_text: string | null;
        }> | null;
      }
  );

export type GetRewardsDetailsDocument = TypedDocumentNode<
  {rewards_getRewardsDetails: (RewardDetails & {seller_id: string | null}) | null},
  {rewardId?: string | null}
>;

export type GetRewardAdditionalDetailsDocument = TypedDocumentNode<
  {
    rewards_getRewardsAdditionalDetails: {
      reward_sub_type: string | null;
      tnc: string | null;
      faq: Array<{question: string | null; answer: string | null}> | null;
    } | null;
  },
  {rewardSubType?: string | null}
>;

export type MutationDocument = TypedDocumentNode<
  {
    rewards_optInReward: Partial<{
      cache_data: Array<{
        method: string | null;
        status: string | null;
        view_type: string[] | null;
      }> | null;
      details: RewardDetails | null;
    }> | null;
  },
  {rewardId?: string | null}
>;
