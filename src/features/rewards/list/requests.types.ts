// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

import {type RewardSummary} from '../shared/requests.types';

export type GetRewardsListQueryVariables = {
  limit?: number | null | undefined;
  page?: number | null | undefined;
  reward_status?: string | null | undefined;
  view_type?: string | null | undefined;
};

export type GetRewardsListQuery = {
  rewardListDetails: {
    has_more: boolean | null;
    list: Array<RewardPricingRewards | RewardTrameloRewards> | null;
  } | null;
};

export type RewardsSaveOrNotInterestedRewardMutationVariables = {
  rewardId?: string | null | undefined;
  saved?: boolean | null | undefined;
  not_interested?: boolean | null | undefined;
};

export type RewardsSaveOrNotInterestedRewardMutation = {
  rewards_saveOrNotInterestedReward:
    | {
        details:
          | {
              id: string;
              reward_summary: {
                id: string;
                saved: boolean | null;
                not_interested: boolean | null;
              } | null;
            }
          | {
              id: string;
              reward_summary: {
                id: string;
                saved: boolean | null;
                not_interested: boolean | null;
              } | null;
            }
          | null;
      }
    | {error: string | null; message: string | null}
    | null;
};

type RewardPricingRewards = {
  id: string;
  reward_type: string | null;
  reward_summary: RewardSummary | null;
};

type RewardTrameloRewards = {
  id: string;
  reward_type: string | null;
  reward_summary: RewardSummary | null;
};

export type Reward = RewardPricingRewards | RewardTrameloRewards;

export type GetRewardsListDocument = TypedDocumentNode<
  GetRewardsListQuery,
  GetRewardsListQueryVariables
>;

export type RewardsSaveOrNotInterestedRewardDocument = TypedDocumentNode<
  RewardsSaveOrNotInterestedRewardMutation,
  RewardsSaveOrNotInterestedRewardMutationVariables
>;
