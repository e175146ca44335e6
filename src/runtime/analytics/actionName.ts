import {type TrackingEvent} from './types';

/** Page "L1", target "Search" and action "click" read "L1_SEARCH_CLICK". */
export const actionName = ({page, target, action}: TrackingEvent): string =>
  [page, target, action].filter(Boolean).join('_').toLocaleUpperCase();
