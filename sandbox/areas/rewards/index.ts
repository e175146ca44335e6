import {type Area, type SellerCall} from '../../area';
import {pageOf} from '../../paging';
import {additionalDetails, recordOf} from './records';
import {type Reward, rewardsIn, rewardsOf, type RewardStatus} from './rewards';
import {schema} from './schema';

const tabs: {tab: RewardStatus; label: string}[] = [
  {tab: 'AVAILABLE', label: 'Available'},
  {tab: 'JOINED', label: 'Joined'},
  {tab: 'RESULTS', label: 'Results'},
];

const kinds = [
  {filter: 'ALL', label: 'All'},
  {filter: 'PRICING', label: 'Pricing'},
  {filter: 'SERVICE', label: 'Service'},
];

const marks = [
  {filter: 'SAVED', label: 'Saved'},
  {filter: 'NOT_INTERESTED', label: 'Not Interested'},
];

interface ListQuery {
  reward_status: RewardStatus;
  view_type: string;
  limit: number;
  page: number;
}

interface Marks {
  rewardId: string;
  saved?: boolean | null;
  not_interested?: boolean | null;
}

const refusal = (message: string) => ({
  __typename: 'RewardsUpdateFailureResponse',
  error: 'REWARD_NOT_OPEN',
  message,
});

const changed = (reward: Reward, {origin}: SellerCall) => ({
  __typename: 'RewardsUpdateSuccessResponse',
  details: recordOf(reward, origin),
});

const find = (shop: SellerCall['shop'], id: string) =>
  rewardsOf(shop).find(reward => reward.id === id);

/** What the marketplace gives to sellers who reach a goal. */
export const rewards: Area = {
  schema,
  rootFields: {
    rewards_getRewardsCount: (_args: object, {shop}: SellerCall) =>
      tabs.map(tab => ({...tab, count: rewardsIn(shop, tab.tab, 'ALL').length})),

    rewards_getFiltersForStatus: ({rewardStatus}: {rewardStatus: RewardStatus}) => ({
      primary_filters: kinds,
      secondary_filters: rewardStatus === 'AVAILABLE' ? marks : [],
    }),

    rewards_getRewardsList(
      {reward_status, view_type, limit, page}: ListQuery,
      {shop, origin}: SellerCall,
    ) {
      const {rows, hasMore} = pageOf(rewardsIn(shop, reward_status, view_type), page, limit);
      return {has_more: hasMore, list: rows.map(reward => recordOf(reward, origin))};
    },

    rewards_getRewardsDetails({rewardId}: {rewardId: string}, {shop, origin}: SellerCall) {
      const reward = find(shop, rewardId);
      return reward && recordOf(reward, origin);
    },

    rewards_getRewardsAdditionalDetails: ({rewardSubType}: {rewardSubType: string}) =>
      additionalDetails(rewardSubType),

    rewards_saveOrNotInterestedReward(marked: Marks, call: SellerCall) {
      const reward = find(call.shop, marked.rewardId);
      if (reward?.status !== 'AVAILABLE') return refusal('This reward is no longer open.');
      reward.saved = marked.saved ?? reward.saved;
      reward.notInterested = marked.not_interested ?? reward.notInterested;
      return changed(reward, call);
    },

    rewards_optInReward({rewardId}: {rewardId: string}, call: SellerCall) {
      const reward = find(call.shop, rewardId);
      if (reward?.status !== 'AVAILABLE' || reward.isShuttingDown) {
        return refusal('This reward is no longer open.');
      }
      // Nobody can join once it has begun.
      Object.assign(reward, {status: 'JOINED', displayStatus: 'YET_TO_START'});
      return changed(reward, call);
    },
  },
};
