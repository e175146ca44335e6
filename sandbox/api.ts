/** One call of the app, whichever way it came in. Header names are in lower case. */
export interface ApiRequest {
  method: string;
  /** Without the version in front: `/user/profile`. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  /** The very text that was sent; checksums are made of it. */
  text: string;
}

export interface ApiResponse {
  status: number;
  headers?: Record<string, string>;
  /** Records are sent as JSON, texts and bytes as they stand. */
  body?: unknown;
}

export const json = (body: unknown, status = 200): ApiResponse => ({status, body});

export const failure = (status: number, message: string, code?: string): ApiResponse =>
  json({message, code}, status);
