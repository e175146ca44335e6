import {registerPage} from '@/runtime/analytics';
import {type TrackingData} from './records';

export const cardTileTracker = registerPage('App', 'CARD_NAVIGATION', {}, ['MIXPANEL']);

/** Reports a press on a tile or link, if the server has given it a name. */
export function reportPress(tracking: TrackingData | null | undefined): void {
  if (!tracking?.name) return;
  const {name, additionalProperties} = tracking;
  const screenName = additionalProperties?.screenName ?? 'default';
  cardTileTracker
    .target(`${screenName}:${name}:click`, undefined, additionalProperties ?? undefined)
    .plain();
}
