/** A link taken apart; what it does not have is the empty text. */
export interface UrlRecord {
  href: string;
  /** Ends in ":". */
  protocol: string;
  host: string;
  hostname: string;
  port: string;
  origin: string;
  pathname: string;
  /** Decoded; of a key that comes twice the first value counts. */
  query: Record<string, string>;
  hash: string;
}

// The address syntax of RFC 3986. A backslash ends the host, too: browsers read it as a slash.
const PARTS = /^([a-z][a-z\d+.-]*:)?(?:\/\/([^/\\?#]*))?([^?#]*)(?:\?([^#]*))?(#.*)?$/is;

function parse(href: string): UrlRecord {
  const [, scheme = '', authority = '', pathname = '', search = '', hash = ''] =
    PARTS.exec(href) ?? [];
  const protocol = scheme.toLowerCase();
  const host = authority.slice(authority.lastIndexOf('@') + 1).toLowerCase();
  const [hostname, port = ''] = host.split(':');
  const query = new Map<string, string>();
  new URLSearchParams(search).forEach((value, key) => query.has(key) || query.set(key, value));
  return {
    href,
    protocol,
    host,
    hostname,
    port,
    origin: host && `${protocol}//${host}`,
    pathname,
    query: Object.fromEntries(query),
    hash,
  };
}

/** Reads whole links and bare paths alike. */
export const urlParser = {parse};
