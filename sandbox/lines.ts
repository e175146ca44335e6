import {type ApiRequest} from './api';
import {graphQLNames} from './graphql';

/** What one call meets on its way. Without `status` and `body` it is answered as ever. */
export interface Fate {
  /** 0 breaks the connection. */
  status?: number;
  /** A text is sent as a page. */
  body?: unknown;
  /** In milliseconds. */
  delay?: number;
  /** Comes no sooner than this. */
  after?: Promise<unknown>;
  /**
   * The connection breaks before the `call` arrives; or what it asks for is done, and then its
   * `answer` is lost, or the second `half` of that. On a dead `line` the call waits in vain.
   */
  lose?: 'call' | 'answer' | 'half' | 'line';
}

const loginOfAHotspot = '<!doctype html><title>Free Wi-Fi</title><p>Enter your phone number.</p>';

/** What the calls of one kind meet in turn. After each trouble one gets through, if only late. */
const village: Fate[] = [
  {delay: 2_000},
  {lose: 'call'},
  {},
  {status: 502, body: '<h1>502 Bad Gateway</h1>'},
  {delay: 4_000},
  {lose: 'answer'},
  {},
  {body: loginOfAHotspot},
  {delay: 8_000},
  {lose: 'half'},
  {},
  {lose: 'line'},
];

/** The same calls meet the same, whatever is asked beside them and in whichever order. */
function takingTurns(fates: Fate[]) {
  const turns = new Map<string, number>();
  return (request: ApiRequest): Fate => {
    const call = [request.method, request.path, ...graphQLNames(request)].join(' ');
    // Not every kind begins with the same.
    const turn = turns.get(call) ?? call.length;
    turns.set(call, turn + 1);
    return fates[turn % fates.length];
  };
}

export const lines = {
  good: () => takingTurns([{}]),
  /** As it is in a village: cut, late, and answered by others. */
  village: () => takingTurns(village),
  none: () => takingTurns([{lose: 'call'}]),
};

export type Line = keyof typeof lines;
