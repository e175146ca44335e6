import {type ApiRequest} from './api';
import {type Market, type Shop} from './market';

/** A call on its way to the function that answers it. */
export interface Call<Body = object> extends ApiRequest {
  market: Market;
  /** What stands in the path where its route has a `:name`. */
  params: Record<string, string>;
  /** The JSON or the form fields that were sent. */
  body: Body;
}

/** A call of a logged-in seller. */
export interface SellerCall<Body = object> extends Call<Body> {
  shop: Shop;
}

// Written as methods, so that an answer may say which body or arguments it expects.
interface Answers {
  toAnyone(call: Call): unknown;
  toSeller(call: SellerCall): unknown;
  rootField(args: object, call: SellerCall): unknown;
}

/**
 * What one area of the marketplace answers. A route reads `POST /orders/:id/cancel`; its function
 * gives the reply's body, nothing for an empty reply, a `File`, or throws a `Refusal`.
 */
export interface Area {
  routes?: Record<string, Answers['toSeller']>;
  /** Calls that need no logged-in seller. */
  openRoutes?: Record<string, Answers['toAnyone']>;
  /** The area's part of the GraphQL schema, and the functions behind its root fields. */
  schema?: string;
  rootFields?: Record<string, Answers['rootField']>;
}

/** A reply that is not JSON. */
export class File {
  constructor(
    readonly type: string,
    readonly content: string | Uint8Array,
  ) {}
}
