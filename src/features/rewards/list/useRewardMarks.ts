import {changeRow, ownWords, useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {markReward, rewards} from './requests';

/** Saves a reward for later, or puts it aside. */
export function useRewardMarks(rewardId: string) {
  return useAction(async (mark: Parameters<typeof markReward>[1]) => {
    const {error} = await markReward(rewardId, mark);
    if (error) return showToast(ownWords(error, REWARD_UPDATE_FAILURE));
    changeRow(rewards.concatenator, rewardId, ({reward_summary, ...reward}) => ({
      ...reward,
      reward_summary: reward_summary && {...reward_summary, ...mark},
    }));
  });
}
