import {type ApiRequest} from './api';
import {type Market, type Shop} from './market';

/** A call on its way to the function that answers it. */
export interface Call<Body = object> extends ApiRequest {
  market: Market;
  /** What stands in the path where its route has a `:name`, and at its `*`. */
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
  route(call: Call): unknown;
  sellerRoute(call: SellerCall): unknown;
  rootField(args: object, call: SellerCall): unknown;
}

/**
 * What one area of the marketplace answers. A route reads `POST /orders/:id/cancel`; its function
 * gives the reply's body, nothing for an empty reply, a `File`, or throws a `Refusal`.
 */
export interface Area {
  /** Calls that need a logged-in seller. */
  sellerRoutes?: Record<string, Answers['sellerRoute']>;
  /** Calls that the app also makes without a seller. */
  appRoutes?: Record<string, Answers['route']>;
  /** What anyone may ask for, such as pages and pictures. */
  publicRoutes?: Record<string, Answers['route']>;
  /**
   * The area's part of the GraphQL schema, and the functions behind its root fields. Types begin with
   * the area's name; `!` stands where the server promises a value, never null.
   */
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
