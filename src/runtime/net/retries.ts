import {getSessionNumber} from '@/runtime/storage';
import {RequestFailure, type APIClient} from './request';

const RETRIES = 3;

export const shouldRetryRequest = (failure: unknown): boolean =>
  failure instanceof RequestFailure &&
  (failure.message === 'Network Error' || failure.reply?.status === 408);

/**
 * Sends a call again that got lost on its way, as long as the session lasts that it began under: the
 * next seller is not to ask for what the last one wanted.
 */
export const withRetries =
  (send: APIClient, {outlivesSession = false} = {}): APIClient =>
  async request => {
    const session = getSessionNumber();
    const isWanted = () => outlivesSession || getSessionNumber() === session;
    const retries = request.retry === false ? 0 : RETRIES;
    for (let attempt = 0; ; attempt++) {
      try {
        return await send(request);
      } catch (failure) {
        if (attempt === retries || !isWanted() || !shouldRetryRequest(failure)) throw failure;
      }
    }
  };
