import {tellsTruly} from '@test/tellsTruly';
import {joinReward} from './details/requests';
import {markReward, rewards} from './list/requests';

async function openReward() {
  const filter = {reward_status: 'AVAILABLE', view_type: 'ALL'};
  const {data: page} = await rewards.fetchPage(filter, 1);
  page?.join();
  return rewards.readRows(filter)[0].id;
}

tellsTruly({
  'join a reward': {
    path: 'rewards_optInReward',
    change: async () => joinReward(await openReward()),
  },
  'save a reward': {
    path: 'rewards_saveOrNotInterestedReward',
    change: async () => markReward(await openReward(), {saved: true}),
  },
});
