import {type RecordKind} from '@/runtime/renewal';
import {type RequestResult} from './MakeRequest';

interface Call {
  /** Relative to the client's base address. Write ids into it with `apiPath`. */
  path: string;
  params?: object;
  headers?: Record<string, string>;
  /** In milliseconds. */
  timeout?: number;
}

interface Read extends Call {
  method?: 'get';
  body?: undefined;
}

/** What a call changes, however it ends. */
export interface Change<Data = unknown> {
  /**
   * The records that it changes: screens that show them ask again. It reaches the server once, as does
   * what "nobody sees", say feedback. What changes "nothing if sent twice" is sent again when it gets
   * lost: a mark, a logout, a new session. What changes "nothing", as a search, is a read like any other.
   */
  changes: 'nothing' | 'nothing if sent twice' | 'nobody sees' | RecordKind | readonly RecordKind[];
  /** What the seller has to hear of a reply that came, but says no; nothing where it says yes. */
  refusal?: (reply: Data) => string | null | undefined | false;
  /**
   * Whether it was done, as the record tells: asked when the answer got lost or the server broke down.
   * True, or the data that the answer would have brought. Rejects while nobody can tell. It has to see
   * what the change brings about: what it takes away may have gone for another reason.
   */
  isDone?(): Promise<boolean | Data>;
  /** In place of `isDone`, for what nobody wants twice, such as money that moves or a ticket. */
  once?: Once<Data>;
}

/**
 * The record of such a change may show it late. So an answer that got lost leaves it unknown, not undone:
 * the next press looks first, and asks the seller before it is sent once more, also after a new start of
 * the app or another login.
 */
export interface Once<Data = unknown> {
  /**
   * What the seller wants once, such as "reply/IN1": the same however they change its words or its amount
   * between two presses.
   */
  name: string;
  /** What the record holds before it is sent. Kept as JSON. */
  look: () => Promise<unknown>;
  /** Whether the record holds by now what was `sent`: the body or the variables of that call. */
  isDone(before: unknown, sent: unknown): Promise<boolean | Data>;
  /**
   * Such as "₹500 may be on their way. Add another ₹501?" Once the first has arrived, something else from a
   * form opened anew is a new wish: money is asked about even so, words are not.
   */
  question(hasArrived: boolean, sent: unknown, isNewWish: boolean): string | false;
  /** Pressed again where the seller has just read that it failed: what has arrived is what they want. */
  isRetry?: boolean;
  /** Makes of what has arrived what they want by now. Without it they are asked whether to send that, too. */
  amend?(arrived: Data): Promise<RequestResult<Data>>;
  /** Its yes may be an empty record. Of money, that says neither yes nor no. */
  isSilent?: boolean;
}

interface Write<Data> extends Call, Change<Data> {
  method: 'post' | 'put' | 'patch' | 'delete';
  /** Sent as JSON, or form-encoded where the "Content-Type" header says so. */
  body?: unknown;
}

/** One call of the back-end, as a feature describes it. */
export type RequestConfig<Data = unknown> = Read | Write<Data>;

/** What the clients need to know of it. */
export interface SentCall extends Call {
  method?: 'get' | Write<unknown>['method'];
  body?: unknown;
  changes?: Change['changes'];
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
    /** Nobody knows then whether the server has done what it was asked. */
    readonly end: 'refused' | 'lost' | 'too slow' = 'refused',
  ) {
    super(message);
  }
}

/** Sends one call; rejects with a `RequestFailure`. Steps such as retries wrap one into another. */
export type APIClient = (call: SentCall) => Promise<Reply>;
