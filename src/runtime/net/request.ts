/** One call of the back-end, as a feature describes it. */
export interface RequestConfig {
  /** "get" when not given; a GET carries no body. */
  method?: 'get' | 'post' | 'put' | 'patch' | 'delete';
  /** Relative to the client's base address. Write ids into it with `apiPath`. */
  path: string;
  params?: object;
  /** Sent as JSON, or form-encoded where the "Content-Type" header says so. */
  body?: unknown;
  headers?: Record<string, string>;
  /** In milliseconds. */
  timeout?: number;
  /** False for calls that must not reach the server twice, such as a payment. */
  retry?: boolean;
}

export interface Reply {
  status: number;
  statusText: string;
  headers: Record<string, string>;
  body: unknown;
}

/** A call that failed: without a `reply` the server was never reached, or never answered. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly reply?: Reply,
  ) {
    super(message);
  }
}

/** Sends one call; rejects with a `RequestFailure`. Steps such as retries wrap one into another. */
export type APIClient = (request: RequestConfig) => Promise<Reply>;
