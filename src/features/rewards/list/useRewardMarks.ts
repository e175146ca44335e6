import {useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {followServer} from '../shared/followServer';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {markReward} from './requests';

/** Saves a reward for later, or puts it aside. */
export function useRewardMarks(rewardId: string) {
  return useAction(async (mark: Parameters<typeof markReward>[1]) => {
    const {data} = await markReward(rewardId, mark);
    const answer = data?.rewards_saveOrNotInterestedReward;
    if (answer && 'details' in answer && answer.details) followServer(answer.cache_data, rewardId);
    else showToast(REWARD_UPDATE_FAILURE);
  });
}
