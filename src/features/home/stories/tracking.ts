import {labels, reportClick} from '../targets';
import {type StoryTracking} from './requests.types';
import {isCard, type Story} from './storiesToPlay';

type EventName = 'ViewedStoryEvent' | 'CTAClickEvent';

/** Reports what the server has a name for. */
export function report(event: EventName, tracking: StoryTracking | null, params?: object): void {
  const label = tracking?.[event];
  if (!label) return;
  reportClick(label, {...(tracking.additionalProperties as object | null), ...params});
}

/** Cards have names of their own. */
const reportCard = (label: string, params: object) => reportClick(label, {Year: '2024', ...params});

export function reportView(story: Story): void {
  if (isCard(story)) reportCard(labels.VIEWED_RETRORA_STORY, {Story_title: story.data?.cta_title});
  else report('ViewedStoryEvent', story.trackingData);
}

export function reportCta(story: Story): void {
  const {cta_title, appCTA} = story.data ?? {};
  if (isCard(story)) return reportCard(labels.SELLER_RETRORA_CTA, {Story_cta: cta_title});
  const params = {cta_title: cta_title ?? '', cta_type: appCTA ? 'appCTA' : 'cta'};
  report('CTAClickEvent', story.trackingData, params);
}
