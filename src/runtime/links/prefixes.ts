import {envConfig} from '@/runtime/config';

const {APP_SCHEME, APP_HOST, APP_HOST_SELLERS, APP_HOST_WWW} = envConfig;
const SCHEME = `${APP_SCHEME}://`;
const HOSTS = [APP_HOST, APP_HOST_SELLERS, APP_HOST_WWW];

/** What the links of this app begin with. The first match is cut off, so the order matters. */
export const SELLER_APP_LINKING_PREFIXES = [
  ...HOSTS.map(host => `${SCHEME}${host}/index.html`),
  ...HOSTS.map(host => `${SCHEME}${host}`),
  SCHEME,
  ...HOSTS.flatMap(host => [`http://${host}`, `https://${host}`]),
  ...HOSTS,
];

/** Path, query and hash of an app link; nothing for any other text. */
export function pathOfAppLink(link: string): string | undefined {
  for (const prefix of SELLER_APP_LINKING_PREFIXES) {
    const path = link.slice(prefix.length);
    // Else "seller.example.evil.example" would pass for "seller.example".
    const isWhole = prefix === SCHEME || /^([/?#]|$)/.test(path);
    if (link.startsWith(prefix) && isWhole) return path;
  }
}

export const isAppLink = (link: string): boolean => pathOfAppLink(link) !== undefined;

/**
 * The link to a place in the app, as server replies write it: `appLink('price-reco', {defaultModel})`.
 */
export function appLink(path: string, params: Record<string, string> = {}): string {
  const query = new URLSearchParams(params).toString();
  return `${SCHEME}${APP_HOST}/${path}${query && `?${query}`}`;
}
