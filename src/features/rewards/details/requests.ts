import {gql, mutate, query} from '@/runtime/graphql';
import {dataOf} from '@/runtime/net';
import {REWARD} from '../shared/requests';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {
  type GetRewardAdditionalDetailsDocument,
  type GetRewardsDetailsDocument,
  type MutationDocument,
} from './requests.types';

const REWARD_DETAILS = gql`
  fragment RewardDetails on RewardsReward {
    ...Reward
    last_updated_text
    reward_summary {
      id
      seller_reward_status
      title
      reward_type
      reward_sub_type
      optin_status
      optin_end_date
      payout_date
      payout_text
      payout_disclaimer_text
    }
    payout_terms {
      text
    }
    reward_criteria {
      criteria_list {
        text
      }
    }
    rewards_callout_info {
      text
      type
    }
    ... on PricingRewards {
      progress {
        header
        count
        description {
          text
          type
          status
        }
      }
    }
    ... on TrameloRewards {
      progress {
        level
        status
        display_text
      }
    }
  }
  ${REWARD}
`;

export const GET_REWARDS_DETAILS: GetRewardsDetailsDocument = gql`
  query GetRewardsDetails($rewardId: String) {
    rewards_getRewardsDetails(rewardId: $rewardId) {
      ...RewardDetails
      seller_id
    }
  }
  ${REWARD_DETAILS}
`;

/** A reward as the server has it now. */
export const readReward = async (rewardId: string) =>
  dataOf(await query(GET_REWARDS_DETAILS, {rewardId})).rewards_getRewardsDetails;

/** What all rewards of one kind have in common. The terms are HTML. */
export const GET_REWARD_ADDITIONAL_DETAILS: GetRewardAdditionalDetailsDocument = gql`
  query GetRewardAdditionalDetails($rewardSubType: String) {
    rewards_getRewardsAdditionalDetails(rewardSubType: $rewardSubType) {
      reward_sub_type
      tnc
      faq {
        question
        answer
      }
    }
  }
`;

/** Joins a reward. The seller has joined only when its details come back. */
const OPT_IN_REWARD: MutationDocument = gql`
  mutation Mutation($rewardId: String) {
    rewards_optInReward(rewardId: $rewardId) {
      ... on RewardsUpdateSuccessResponse {
        cache_data {
          method
          status
          view_type
        }
        details {
          ...RewardDetails
        }
      }
    }
  }
  ${REWARD_DETAILS}
`;

export const joinReward = (rewardId: string) =>
  mutate(
    OPT_IN_REWARD,
    {rewardId},
    {
      changes: 'rewards',
      refusal: reply => !reply.rewards_optInReward?.details && REWARD_UPDATE_FAILURE,
      isDone: async () => (await readReward(rewardId))?.reward_summary?.optin_status === 'OPTIN',
    },
  );
