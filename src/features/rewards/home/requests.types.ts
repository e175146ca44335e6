// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type RewardStatus = 'AVAILABLE' | 'JOINED' | 'RESULTS';

export type RewardsGetRewardsCountQueryVariables = object;

export type RewardsGetRewardsCountQuery = {
  rewards_getRewardsCount: Array<{tab: RewardStatus; label: string; count: number | null}> | null;
};

export type GetRewardsFiltersQueryVariables = {
  rewardStatus?: RewardStatus | null | undefined;
};

export type GetRewardsFiltersQuery = {
  rewards_getFiltersForStatus: {
    primary_filters: Array<RewardFilter> | null;
    secondary_filters: Array<RewardFilter> | null;
  } | null;
};

export type RewardFilter = {filter: string; label: string};

export type RewardsGetRewardsCountDocument = TypedDocumentNode<
  RewardsGetRewardsCountQuery,
  RewardsGetRewardsCountQueryVariables
>;

export type GetRewardsFiltersDocument = TypedDocumentNode<
  GetRewardsFiltersQuery,
  GetRewardsFiltersQueryVariables
>;
