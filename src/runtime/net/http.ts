import axios, {type AxiosError, isAxiosError, type AxiosResponse} from 'axios';
import {parseJson} from '@/runtime/util';
import {RequestFailure, type APIClient, type Reply} from './request';

const TIMEOUT = 25_000;

/** The library would take such a path for the whole address, and the session would go there. */
const LEADS_ELSEWHERE = /^([a-z][a-z\d+.-]*:)?\/\//i;

/** Statuses by which a proxy says that the server is out of reach. */
const OUT_OF_REACH = [408, 502, 503, 504];

/** What no back-end of ours says: a proxy's page, or half an answer. */
const UNREADABLE = Symbol();

const replyOf = ({status, statusText, headers, data}: AxiosResponse): Reply => ({
  status,
  statusText,
  headers: headers as Record<string, string>,
  body: typeof data === 'string' && data ? parseJson(data, UNREADABLE) : data,
});

const lost = (reply?: Reply) =>
  new RequestFailure('No connection. Please check your network and try again.', reply, 'lost');

/** What a seller reads of a call that failed, unless the server has words of its own. */
function failureOf({code, response}: AxiosError): RequestFailure {
  if (!response) {
    const isTooSlow = code === 'ECONNABORTED' || code === 'ETIMEDOUT';
    const message = 'This takes too long. Please try again.';
    return isTooSlow ? new RequestFailure(message, undefined, 'too slow') : lost();
  }
  const reply = replyOf(response);
  if (OUT_OF_REACH.includes(reply.status)) return lost(reply);
  return new RequestFailure('Something went wrong. Please try again.', reply);
}

/** Sends calls to one host, once and as they are. */
export const http =
  (baseURL: string): APIClient =>
  async ({method = 'get', path, params, body, headers, timeout = TIMEOUT}) => {
    if (LEADS_ELSEWHERE.test(path)) throw new Error(`Not a path: ${path}`);
    const call = {baseURL, method, url: path, params, data: body, headers, timeout};
    try {
      // The library's own reading takes any text for an answer.
      const reply = replyOf(await axios.request({...call, transformResponse: text => text}));
      if (reply.body === UNREADABLE) throw lost();
      return reply;
    } catch (error) {
      // The library's own error holds the whole request, session headers included.
      throw isAxiosError(error) ? failureOf(error) : error;
    }
  };
