export type RouteParams = Record<string, string | number | undefined>;

/**
 * An address with parameters laid over its query. Its own pairs stay as they were received; the
 * parameters may come from a link, so they are encoded and change nothing but their own value.
 */
export function enrichUriWithRouteParams(address: string, routeParams?: RouteParams): string {
  if (!routeParams) return address;
  const [, base, query = ''] = /^([^?]*)\??(.*)$/s.exec(address) ?? [];
  const pairs = new Map<string, string>();
  for (const pair of query.split('&')) {
    const [, key, value] = /^([^=]+)=(.+)$/s.exec(pair) ?? [];
    if (key) pairs.set(key, value);
  }
  for (const [key, value] of Object.entries(routeParams)) {
    if (value !== undefined) pairs.set(encodeURIComponent(key), encodeURIComponent(value));
  }
  return `${base}?${Array.from(pairs, pair => pair.join('=')).join('&')}`;
}

export const withScheme = (address: string): string =>
  address.startsWith('http') ? address : `https://${address}`;
