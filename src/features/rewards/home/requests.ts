import {gql} from '@/runtime/graphql';
import {
  type GetRewardsFiltersDocument,
  type RewardsGetRewardsCountDocument,
} from './requests.types';

/** The states that rewards are in, each with how many there are. */
export const GET_REWARDS_COUNT: RewardsGetRewardsCountDocument = gql`
  query rewards_getRewardsCount {
    rewards_getRewardsCount {
      tab
      label
      count
    }
  }
`;

export const GET_REWARDS_FILTERS: GetRewardsFiltersDocument = gql`
  query GetRewardsFilters($rewardStatus: RewardStatus) {
    rewards_getFiltersForStatus(rewardStatus: $rewardStatus) {
      primary_filters {
        ...RewardFilter
      }
      secondary_filters {
        ...RewardFilter
      }
    }
  }
  fragment RewardFilter on RewardsFilter {
    filter
    label
  }
`;
