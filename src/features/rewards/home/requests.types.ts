// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';

export type RewardStatus = 'AVAILABLE' | 'JOINED' | 'RESULTS';

export type RewardsGetRewardsCountDocument = TypedDocumentNode<
  {rewards_getRewardsCount: Array<{tab: RewardStatus; label: string; count: number | null}> | null},
  object
>;

export type GetRewardsFiltersDocument = TypedDocumentNode<
  {
    rewards_getFiltersForStatus: {
      primary_filters: RewardFilter[] | null;
      secondary_filters: RewardFilter[] | null;
    } | null;
  },
  {rewardStatus?: RewardStatus | null}
>;

export type RewardFilter = {filter: string; label: string};
