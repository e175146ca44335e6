import {useEffect, useEffectEvent} from 'react';
import {type ReplyOf} from '@/runtime/graphql';
import {Skeleton} from '@/ui/display';
import {useGetWidgetData} from '../../frame/useGetWidgetData';
import {Widget} from '../../frame/Widget';
import {homepageTracker, labels} from '../../targets';
import {ChallengeCard} from './ChallengeCard';
import {GET_GAMIFICATION_WIDGET} from './requests';

/** Whoever has done all tasks has won, whatever the server still says. */
function challengeOf({gamificationWidget: challenge}: ReplyOf<typeof GET_GAMIFICATION_WIDGET>) {
  const {tasks} = challenge ?? {};
  const isDone = tasks && tasks.completed === tasks.total;
  return challenge && isDone ? {...challenge, status: 'CLOSED'} : challenge;
}

/** The challenge that the seller is in, and what it brings. */
export function NewGamificationWidget() {
  const [{widgetParsedData: challenge, loading, error}] = useGetWidgetData({
    query: GET_GAMIFICATION_WIDGET,
    params: {},
    parser: challengeOf,
  });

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
    <Widget
      dataLoaded={hasChallenge}
      loader={loading && <Skeleton rows={skeleton} />}
      error={error}>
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
