import {type Area} from './area';

export type RewardsScreens = {
  RewardsHome: object | undefined;
  RewardsDetail: object | undefined;
};

/** What the marketplace gives for growth. */
export const rewards: Area<RewardsScreens> = {
  path: 'rewards',
  screens: {
    RewardsHome: {title: 'Rewards', path: ''},
    RewardsDetail: {title: 'Reward', path: 'details/:rewardId'},
  },
};
