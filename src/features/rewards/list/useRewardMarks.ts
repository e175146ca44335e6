import {useGQLMutation} from '@/runtime/graphql';
import {useAction} from '@/runtime/net';
import {showToast} from '@/ui/overlays';
import {followServer} from '../shared/followServer';
import {REWARD_UPDATE_FAILURE} from '../shared/texts';
import {SAVE_OR_NOT_INTERESTED} from './requests';

interface Mark {
  saved?: boolean;
  not_interested?: boolean;
}

/** Saves a reward for later, or puts it aside. */
export function useRewardMarks(rewardId: string) {
  const [, {submit}] = useGQLMutation(SAVE_OR_NOT_INTERESTED);
  return useAction(async (mark: Mark) => {
    const {data} = await submit({variables: {rewardId, ...mark}});
    const answer = data?.rewards_saveOrNotInterestedReward;
    if (answer && 'details' in answer && answer.details) followServer(answer.cache_data, rewardId);
    else showToast(REWARD_UPDATE_FAILURE);
  });
}
