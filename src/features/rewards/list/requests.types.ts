// Written by `npm run codegen` from the documents beside it and the schema in sandbox/.

import {type TypedDocumentNode} from '@apollo/client';
import {type Reward} from '../shared/requests.types';

export type GetRewardsListDocument = TypedDocumentNode<
  {rewardListDetails: {has_more: boolean | null; list: Reward[] | null} | null},
  {
    limit?: number | null;
    page?: number | null;
    reward_status?: string | null;
    view_type?: string | null;
  }
>;

export type RewardsSaveOrNotInterestedRewardDocument = TypedDocumentNode<
  {
    rewards_saveOrNotInterestedReward:
      | {
          cache_data: Array<{
            status: string | null;
            view_type: string[] | null;
            method: string | null;
          }> | null;
          details: {
            id: string;
            reward_summary: {
              id: string;
              saved: boolean | null;
              not_interested: boolean | null;
            } | null;
          } | null;
        }
      | {error: string | null; message: string | null}
      | null;
  },
  {rewardId?: string | null; saved?: boolean | null; not_interested?: boolean | null}
>;
