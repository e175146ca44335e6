import {pagedList} from '@/kits/pagedList';
import {gql, mutate} from '@/runtime/graphql';
import {readReward} from '../details/requests';
import {REWARD} from '../shared/requests';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {
  type GetRewardsListDocument,
  type RewardsSaveOrNotInterestedRewardDocument,
} from './requests.types';

const GET_REWARDS_LIST: GetRewardsListDocument = gql`
  query GetRewardsList($limit: Int, $page: Int, $reward_status: String, $view_type: String) {
    rewardListDetails: rewards_getRewardsList(
      reward_status: $reward_status
      view_type: $view_type
      limit: $limit
      page: $page
    ) {
      has_more
      list {
        ...Reward
      }
    }
  }
  ${REWARD}
`;

export const rewards = pagedList(GET_REWARDS_LIST, {
  field: 'rewardListDetails',
  rows: 'list',
  getItemId: ({id}) => id,
  pageSize: 10,
  getPageVariables: (page, limit) => ({page, limit}),
});

/** Marks a reward, or takes the mark away. */
const SAVE_OR_NOT_INTERESTED: RewardsSaveOrNotInterestedRewardDocument = gql`
  mutation Rewards_saveOrNotInterestedReward(
    $rewardId: String
    $saved: Boolean
    $not_interested: Boolean
  ) {
    rewards_saveOrNotInterestedReward(
      rewardId: $rewardId
      saved: $saved
      not_interested: $not_interested
    ) {
      ... on RewardsUpdateSuccessResponse {
        cache_data {
          status
          view_type
          method
        }
        details {
          id
          reward_summary {
            id
            saved
            not_interested
          }
        }
      }
      ... on RewardsUpdateFailureResponse {
        error
        message
      }
    }
  }
`;

export const markReward = (rewardId: string, mark: {saved?: boolean; not_interested?: boolean}) =>
  mutate(
    SAVE_OR_NOT_INTERESTED,
    {rewardId, ...mark},
    {
      changes: 'rewards',
      refusal: ({rewards_saveOrNotInterestedReward: answer}) =>
        !(answer && 'details' in answer && answer.details) && REWARD_UPDATE_FAILURE,
      async isDone() {
        const summary = (await readReward(rewardId))?.reward_summary;
        return Object.entries(mark).every(
          ([name, value]) => summary?.[name as keyof typeof mark] === value,
        );
      },
    },
  );
