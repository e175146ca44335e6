import {parseDeeplink} from '@/runtime/links';

const lists = [
  'SmartAlertOrders',
  'SmartOpenOrders',
  'SmartHandoverOrders',
  'SmartUrgentPendingOrders',
] as const;

/** The list that a link of the server's leads to, if there is one. */
export function getScreen(link?: string | null) {
  const {screens, query} = parseDeeplink(link ?? '');
  const screenName = lists.find(name => name === `Smart${screens[0]}`);
  return screenName && {screenName, filter: query.filter};
}
