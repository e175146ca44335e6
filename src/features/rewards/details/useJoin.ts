import {useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {followServer} from '../shared/followServer';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {joinReward} from './requests';

const JOINED = 'Reward joined. Meet all the reward criteria to get the MP fee rebates';

/** Joins a reward. The server refuses with an answer, too: one without the reward's details. */
export function useJoin(rewardId: string) {
  return useAction(async () => {
    const {data} = await joinReward(rewardId);
    const answer = data?.rewards_optInReward;
    const hasJoined = !!answer && 'details' in answer && !!answer.details;
    showToast(hasJoined ? JOINED : REWARD_UPDATE_FAILURE);
    if (hasJoined) followServer(answer.cache_data, rewardId);
  });
}
