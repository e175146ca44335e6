import {appLink, hasScreen, openURL, parseDeeplink} from '@/runtime/links';
import {getSellerData} from '@/runtime/stores';

let waiting: string | undefined;

/**
 * The link itself. With nobody logged in one into the app leads to the login, and that has to lead on; a
 * page for the browser opens at once.
 */
export function keptForLogin<Link extends string | undefined>(link: Link): Link {
  if (!link || getSellerData()?.seller_id) return link;
  const {feature} = parseDeeplink(link);
  if (feature !== 'login' && (hasScreen(link) || hasScreen(appLink(feature)))) waiting = link;
  return link;
}

/** To be called once a seller is logged in, and there is something to navigate. */
export function followLinkBeforeLogin(): void {
  const link = waiting;
  waiting = undefined;
  openURL(link);
}
