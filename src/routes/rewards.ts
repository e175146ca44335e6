/*
 * Registers the rewards home and the detail of one reward, whose id is the last segment of its
 * path: `details/42` stands for reward "42". The type still lets the id be missing.
 */
import {type Area} from './area';

export type RewardsScreens = {
  RewardsHome: object | undefined;
  RewardsDetail: {rewardId?: string} | undefined;
};

/** What the marketplace gives to sellers who reach a goal. */
export const rewards: Area<RewardsScreens> = {
  shows: ['rewards'],
  path: 'rewards',
  screens: {
    RewardsHome: {
      title: 'Rewards',
      path: '',
      load: () => import('@/features/rewards/home/RewardsHomeScreen'),
    },
    RewardsDetail: {
      title: 'Reward',
      path: 'details/:rewardId',
      load: () => import('@/features/rewards/details/RewardDetailsScreen'),
    },
  },
};
