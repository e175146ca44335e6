import {pause} from '@/platform/pause';
import {getSessionNumber} from '@/runtime/storage';
import {RequestFailure, type APIClient} from './request';

/** Before each further try, in milliseconds. */
const PAUSES = [500, 1000, 2000];

/**
 * Sends again what got lost on its way and may be sent twice, as long as the session lasts that it began
 * under: the next seller is not to ask for what the last one wanted.
 */
export const withRetries =
  (send: APIClient, {outlivesSession = false} = {}): APIClient =>
  async request => {
    const session = getSessionNumber();
    const {changes = 'nothing if sent twice'} = request;
    const isWanted = () => outlivesSession || getSessionNumber() === session;
    for (let attempt = 0; ; attempt++) {
      try {
        return await send(request);
      } catch (failure) {
        const isLost = failure instanceof RequestFailure && failure.end === 'lost';
        if (!isLost || changes !== 'nothing if sent twice' || attempt === PAUSES.length)
          throw failure;
        if (isWanted()) await pause(PAUSES[attempt]);
        if (!isWanted()) throw failure;
      }
    }
  };
