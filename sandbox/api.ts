/** One call of the app, whichever way it came in. */
export interface ApiRequest {
  method: string;
  /** Without the version in front: `/user/profile`. */
  path: string;
  query: Record<string, string>;
  /** By their names in lower case. */
  headers: Record<string, string | undefined>;
  /** The very text that was sent; checksums are made of it. */
  text: string;
  /** The same before it was read as text; missing where no file can be sent. */
  bytes?: Uint8Array;
  /** Where this copy of the marketplace is reached: `http://localhost:8081`. */
  origin: string;
  /** The same with the version of the API that the caller speaks: `http://localhost:8081/v20`. */
  address: string;
}

export interface ApiResponse {
  /** 0 breaks the connection. */
  status: number;
  /** Of bodies that are not JSON. */
  type?: string;
  body?: unknown;
}

/** Thrown by whatever answers a call to refuse it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: {message?: string; code?: string; scenario?: string; [field: string]: unknown},
  ) {
    super(body.message);
  }
}

const versions = /^\/v(17|18|19|20|21)(?=\/)/;

export const isApiPath = (path: string): boolean =>
  versions.test(path) || path.startsWith('/sandbox/');

/** The gateway's `/napi?uriPath=some/service` counts as the path `/napi/some/service`. */
export function readAddress({pathname, searchParams, origin}: URL) {
  const {uriPath, ...query} = Object.fromEntries(searchParams);
  const [version = ''] = versions.exec(pathname) ?? [];
  const path = pathname.slice(version.length);
  return {path: uriPath ? `${path}/${uriPath}` : path, query, origin, address: origin + version};
}
