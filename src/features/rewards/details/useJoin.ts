import {failureText, useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {joinReward} from './requests';

const JOINED = 'Reward joined. Meet all the reward criteria to get the MP fee rebates';

/** Joins a reward and says how that went. */
export function useJoin(rewardId: string) {
  return useAction(async () => {
    const {error} = await joinReward(rewardId);
    showToast(error ? failureText(error, REWARD_UPDATE_FAILURE) : JOINED);
  });
}
