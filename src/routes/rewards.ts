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
      load: async () =>
        (await import('@/features/rewards/home/RewardsHomeScreen')).RewardsHomeScreen,
    },
    RewardsDetail: {
      title: 'Reward',
      path: 'details/:rewardId',
      load: async () =>
        (await import('@/features/rewards/details/RewardDetailsScreen')).RewardDetailsScreen,
    },
  },
};
