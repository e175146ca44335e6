import {useEffect, useEffectEvent} from 'react';
import {useGQLQuery} from '@/runtime/graphql';
import {Widget} from '../../frame/Widget';
import {homepageTracker, labels} from '../../targets';
import {ChallengeCard} from './ChallengeCard';
import {GET_GAMIFICATION_WIDGET} from './requests';
import {type Challenge} from './requests.types';

/** Whoever has done all tasks has won, whatever the server still says. */
const withStatus = (challenge: Challenge): Challenge =>
  challenge.tasks && challenge.tasks.completed === challenge.tasks.total
    ? {...challenge, status: 'CLOSED'}
    : challenge;

/** The challenge that the seller is in, and what it brings. */
export function NewGamificationWidget() {
  const [request] = useGQLQuery(GET_GAMIFICATION_WIDGET);
  const found = request.data?.gamificationWidget;
  const challenge = found && withStatus(found);

  const reportView = useEffectEvent(() => {
    const badge_status = challenge?.status === 'NEW' ? 'not_started' : 'started';
    const params = {badge_name: challenge?.title ?? '', badge_status};
    homepageTracker.target('', labels.GAMIFICATION, params).show();
  });
  const hasChallenge = Boolean(challenge);
  useEffect(() => {
    if (hasChallenge) reportView();
  }, [hasChallenge]);

  return (
    <Widget dataLoaded={hasChallenge} requests={[request]} skeleton={skeleton}>
      {challenge && <ChallengeCard challenge={challenge} />}
    </Widget>
  );
}

const skeleton = [
  {bars: [{width: 24, height: 24, radius: 12}, {width: 146}]},
  {bars: [{width: 320, height: 16}]},
  {bars: [{width: 320, height: 80}]},
  {justify: 'center', bars: [{width: 80, height: 16}]},
] as const;
