import {ownWords, removeRow, useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {rewards} from '../list/requests';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {joinReward} from './requests';

const JOINED = 'Reward joined. Meet all the reward criteria to get the MP fee rebates';

/** Joins a reward and says how that went. */
export function useJoin(rewardId: string) {
  return useAction(async () => {
    const {error} = await joinReward(rewardId);
    // What the seller has joined stands in another list.
    if (!error) removeRow(rewards.concatenator, rewardId);
    showToast(error ? ownWords(error, REWARD_UPDATE_FAILURE) : JOINED);
  });
}
