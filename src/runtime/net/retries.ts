import {pause} from '@/platform/pause';
import {getSessionNumber} from '@/runtime/storage';
import {RequestFailure, type SentCall} from './request';

/** Before each further try, in milliseconds. */
const PAUSES = [500, 1000, 2000];

/** A call that hangs is made once more, within the time that one alone would get. In milliseconds. */
const WAITS = [10_000, 15_000];

interface Patience {
  outlivesSession?: boolean;
  /** How long each try may hang. */
  longest?: readonly number[];
}

/**
 * Sends again what got lost on its way and may be sent twice, as long as the session lasts that it began
 * under: the next seller is not to ask for what the last one wanted.
 */
export const withRetries =
  <Call extends object, Answer>(
    send: (call: Call) => Promise<Answer>,
    {outlivesSession = false, longest = WAITS}: Patience = {},
  ) =>
  async (request: Call & Pick<SentCall, 'changes' | 'timeout'>): Promise<Answer> => {
    const session = getSessionNumber();
    const {changes = 'nothing if sent twice', timeout} = request;
    const mayRepeat = changes === 'nothing if sent twice';
    const isWanted = () => outlivesSession || getSessionNumber() === session;
    const waits = mayRepeat && timeout === undefined ? [...longest] : [timeout];
    for (let attempt = 0; ; attempt++) {
      try {
        return await send({...request, timeout: waits[0]});
      } catch (failure) {
        const end = failure instanceof RequestFailure && failure.end;
        const isLost = end === 'lost' || (end === 'too slow' && waits.length > 1);
        if (end === 'too slow') waits.shift();
        if (!isLost || !mayRepeat || attempt === PAUSES.length) throw failure;
        if (isWanted()) await pause(PAUSES[attempt]);
        if (!isWanted()) throw failure;
      }
    }
  };
