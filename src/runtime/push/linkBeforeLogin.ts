import {openURL, parseDeeplink} from '@/runtime/links';
import {getSellerData} from '@/runtime/stores';

let waiting: string | undefined;

/** The link itself. With nobody logged in it leads to the login, and that has to lead on. */
export function keptForLogin<Link extends string | undefined>(link: Link): Link {
  const isOfLogin = !link || parseDeeplink(link).feature === 'login';
  if (!isOfLogin && !getSellerData()?.seller_id) waiting = link;
  return link;
}

/** To be called once a seller is logged in, and there is something to navigate. */
export function followLinkBeforeLogin(): void {
  const link = waiting;
  waiting = undefined;
  openURL(link);
}
