import {randomUUID} from 'node:crypto';
import {Refusal} from './api';
import {type Call} from './area';
import {remember, type Market, type Shop} from './market';

const tokensOf = remember((_market: Market) => new Set<string>());
const endedSessionsOf = remember((_market: Market) => new Set<string>());

export function registerInstallation(market: Market): string {
  const token = randomUUID();
  tokensOf(market).add(token);
  return token;
}

/** Refuses an unknown installation; the app then registers and calls again. */
export function requireToken({market, headers}: Call): void {
  if (!tokensOf(market).has(headers.x_token ?? '')) {
    throw new Refusal(471, {scenario: 'INVALID_TOKEN'});
  }
}

// The id names its seller, so a developer stays logged in when this server starts anew.
export const openSession = ({seller}: Shop): string =>
  `${seller.profile.seller_id}.${randomUUID()}`;

export function endSession({market, headers}: Call): void {
  endedSessionsOf(market).add(headers.session_id ?? '');
}

export function shopOf(market: Market, sessionId = ''): Shop | undefined {
  if (endedSessionsOf(market).has(sessionId)) return undefined;
  const [sellerId] = sessionId.split('.');
  return market.shops.find(({seller}) => seller.profile.seller_id === sellerId);
}

export function requireShop({market, headers}: Call): Shop {
  const shop = shopOf(market, headers.session_id);
  if (!shop) throw new Refusal(471, {scenario: 'INVALID_SESSION'});
  return shop;
}
