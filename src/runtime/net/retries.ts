import {pause} from '@/platform/pause';
import {getSessionNumber} from '@/runtime/storage';
import {type APIClient, RequestFailure, type SentCall} from './request';
import {tokenRefusal} from './tokenRefresh';

/** Before each further try, in milliseconds. */
const PAUSES = [500, 1000, 2000];

interface Patience {
  outlivesSession?: boolean;
  /** How long each try of what hangs may last, in milliseconds. Without it there is no further one. */
  longest?: readonly number[];
}

type Sent = Pick<SentCall, 'changes'>;

const isRead = ({changes = 'nothing'}: Sent) => changes === 'nothing';
const mayRepeat = (call: Sent) => isRead(call) || call.changes === 'nothing if sent twice';

/**
 * Sends again what got lost on its way and may be sent twice, as long as the session lasts that it began
 * under: the next seller is not to ask for what the last one wanted.
 */
export const withRetries =
  <Call extends object, Answer>(
    send: (call: Call) => Promise<Answer>,
    {outlivesSession = false, longest = []}: Patience = {},
  ) =>
  async (request: Call & Pick<SentCall, 'changes' | 'timeout'>): Promise<Answer> => {
    const session = getSessionNumber();
    const isWanted = () => outlivesSession || getSessionNumber() === session;
    const waits = request.timeout === undefined ? [...longest] : [request.timeout];
    for (let attempt = 0; ; attempt++) {
      try {
        return await send({...request, timeout: waits[0]});
      } catch (failure) {
        const end = failure instanceof RequestFailure && failure.end;
        const isLost = end === 'lost' || (end === 'too slow' && waits.length > 1);
        if (end === 'too slow') waits.shift();
        if (!isLost || !mayRepeat(request) || attempt === PAUSES.length) throw failure;
        if (isWanted()) await pause(PAUSES[attempt]);
        if (!isWanted()) throw failure;
      }
    }
  };

/** In milliseconds: by then a read hangs, and by then it is given up. */
const HANGS = 10_000;
const LONGEST = 25_000;

/** Without it a browser has an equal call wait for the first one, in the hope to answer both at once. */
const pastCache = {'Cache-Control': 'no-cache'};

/**
 * Asks once more beside a read that hangs: the line may have lost it, or the server may take its time.
 * Whichever answers first counts. Where the second one fails, the first may still be answered; only a
 * token that has run out is renewed at once.
 */
export const withSecondAsking =
  (send: APIClient): APIClient =>
  call => {
    if (!isRead(call) || call.timeout !== undefined) return send(call);
    return new Promise((resolve, reject) => {
      const askAgain = () =>
        send({...call, timeout: LONGEST - HANGS, headers: {...call.headers, ...pastCache}}).then(
          resolve,
          failure => tokenRefusal(failure) && reject(failure),
        );
      const second = setTimeout(askAgain, HANGS);
      void send({...call, timeout: LONGEST})
        .then(resolve, reject)
        .finally(() => clearTimeout(second));
    });
  };
