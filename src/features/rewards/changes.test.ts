import {showsOnReturn, tellsTruly} from '@test/tellsTruly';
import {joinReward} from './details/requests';
import {markReward, rewards} from './list/requests';

async function openReward() {
  const filter = {reward_status: 'AVAILABLE', view_type: 'ALL'};
  const {data: page} = await rewards.fetchPage(1, filter);
  return page!.rows[0].id;
}

const changes = tellsTruly({
  async 'join a reward'(loseAnswerTo) {
    const id = await openReward();
    loseAnswerTo('rewards_optInReward');
    return joinReward(id);
  },

  async 'save a reward'(loseAnswerTo) {
    const id = await openReward();
    loseAnswerTo('rewards_saveOrNotInterestedReward');
    return markReward(id, {saved: true});
  },
});

showsOnReturn(changes, {
  'join a reward': {route: 'Rewards', counts: ['Joined (3)', 'Joined (4)']},
});
