import {rewards} from '../list/requests';
import {type RewardCacheInstruction} from './requests.types';

/** In the place of a card that has left a full page comes the one that has moved up on the server. */
async function fillUp(filter: Parameters<typeof rewards.readRows>[0]) {
  const left = rewards.readRows(filter).length;
  if ((left + 1) % rewards.pageSize !== 0) return;
  const {data: page} = await rewards.fetchPage(filter, left + 1, 1);
  page?.join();
}

/** Brings the lists in line with a change, as the server's answer to it says. */
export function followServer(
  instructions: readonly RewardCacheInstruction[] | null,
  rewardId: string,
): void {
  for (const {status, view_type, method} of instructions ?? []) {
    for (const view of view_type ?? []) {
      const filter = {reward_status: status, view_type: view};
      if (method === 'EVICT') rewards.reload(filter);
      else if (method === 'REMOVE' && rewards.removeRows(filter, ({id}) => id === rewardId)) {
        void fillUp(filter);
      }
    }
  }
}
