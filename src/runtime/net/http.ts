import axios, {type AxiosError, isAxiosError, type AxiosResponse} from 'axios';
import {RequestFailure, type APIClient, type Reply} from './request';

const TIMEOUT = 25_000;

/** The library would take such a path for the whole address, and the session would go there. */
const LEADS_ELSEWHERE = /^([a-z][a-z\d+.-]*:)?\/\//i;

const replyOf = ({status, statusText, headers, data}: AxiosResponse): Reply => ({
  status,
  statusText,
  headers: headers as Record<string, string>,
  body: data,
});

/** What a seller reads of a call that failed, unless the server has words of its own. */
function reasonOf({code, message, response}: AxiosError): string {
  if (response) return 'Something went wrong. Please try again.';
  const isTooSlow = code === 'ECONNABORTED' || code === 'ETIMEDOUT';
  return isTooSlow ? 'This takes too long. Please try again.' : message;
}

/** Sends calls to one host, once and as they are. */
export const http =
  (baseURL: string): APIClient =>
  async ({method = 'get', path, params, body, headers, timeout = TIMEOUT}) => {
    if (LEADS_ELSEWHERE.test(path)) throw new RequestFailure(`Not a path: ${path}`);
    const data = method === 'get' ? undefined : body;
    try {
      return replyOf(
        await axios.request({baseURL, method, url: path, params, data, headers, timeout}),
      );
    } catch (error) {
      if (!isAxiosError(error)) throw error;
      // The library's own error holds the whole request, session headers included.
      throw new RequestFailure(reasonOf(error), error.response && replyOf(error.response));
    }
  };
