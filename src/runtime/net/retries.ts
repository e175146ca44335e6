import {RequestFailure, type APIClient} from './request';

const RETRIES = 3;

export const shouldRetryRequest = (failure: unknown): boolean =>
  failure instanceof RequestFailure &&
  (failure.message === 'Network Error' || failure.reply?.status === 408);

export const withRetries =
  (send: APIClient): APIClient =>
  async request => {
    const retries = request.retry === false ? 0 : RETRIES;
    for (let attempt = 0; ; attempt++) {
      try {
        return await send(request);
      } catch (failure) {
        if (attempt === retries || !shouldRetryRequest(failure)) throw failure;
      }
    }
  };
