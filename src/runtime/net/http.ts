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

/** The whole answer to what only had to be told. Other words may be a network's, which asks for a login. */
const PLAIN_YES = /^(ok|success)\W*$/i;

const replyOf = ({status, statusText, headers, data}: AxiosResponse): Reply => ({
  status,
  statusText,
  headers: headers as Record<string, string>,
  body: typeof data === 'string' && data ? parseJson(data, UNREADABLE) : data,
});

/** What a seller reads of a call that failed, unless the server has words of its own. */
const words = {
  lost: 'No connection. Please check your network and try again.',
  'too slow': 'This takes too long. Please try again.',
  refused: 'Something went wrong. Please try again.',
};

export const failedCall = (end: keyof typeof words, reply?: Reply) =>
  new RequestFailure(words[end], reply, end);

export const refusedCall = (reply: Reply) =>
  failedCall(OUT_OF_REACH.includes(reply.status) ? 'lost' : 'refused', reply);

const isTimeout = ({code}: AxiosError) => code === 'ECONNABORTED' || code === 'ETIMEDOUT';

/** Sends calls to one host, once and as they are. */
export const http =
  (baseURL: string): APIClient =>
  async ({method = 'get', path, params, body, headers, timeout = TIMEOUT, changes = 'nothing'}) => {
    if (LEADS_ELSEWHERE.test(path)) throw new Error(`Not a path: ${path}`);
    const call = {baseURL, method, url: path, params, data: body, headers, timeout};
    try {
      // The library's own reading takes any text for an answer.
      const response = await axios.request<string>({...call, transformResponse: text => text});
      const reply = replyOf(response);
      if (reply.body !== UNREADABLE) return reply;
      if (changes === 'nothing' || !PLAIN_YES.test(response.data)) throw failedCall('lost');
      return {...reply, body: response.data};
    } catch (error) {
      // The library's own error holds the whole request, session headers included.
      if (!isAxiosError(error)) throw error;
      const {response} = error;
      if (response) throw refusedCall(replyOf(response));
      throw failedCall(isTimeout(error) ? 'too slow' : 'lost');
    }
  };
