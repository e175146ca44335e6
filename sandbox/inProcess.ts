import axios, {AxiosError, type AxiosResponse, type InternalAxiosRequestConfig} from 'axios';
import {readAddress, type ApiRequest} from './api';
import {createMarketplace, type Marketplace} from './marketplace';

export interface ConnectedMarketplace extends Marketplace {
  /** What the app has sent, oldest first. */
  calls: ApiRequest[];
}

/**
 * Puts a fresh marketplace under the app's HTTP client, for tests in one process with the app:
 *
 *     const marketplace = connectMarketplace();
 *     marketplace.next({path: '/feedback', status: 500});
 */
export function connectMarketplace(): ConnectedMarketplace {
  const marketplace = createMarketplace();
  const calls: ApiRequest[] = [];
  axios.defaults.adapter = async config => {
    const request = readRequest(config);
    calls.push(request);
    const {status, body} = await inTime(marketplace.handle(request), config);
    if (status === 0) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    // Sent as text, so that the app never holds the marketplace's own records.
    const data = body === undefined ? '' : JSON.parse(JSON.stringify(body));
    const response: AxiosResponse = {status, statusText: '', headers: {}, config, data};
    if (status < 300) return response;
    throw new AxiosError(`HTTP ${status}`, undefined, config, undefined, response);
  };
  return {...marketplace, calls};
}

/** Gives up after the call's own time limit, as a client does. */
async function inTime<Reply>(reply: Promise<Reply>, config: InternalAxiosRequestConfig) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    const error = new AxiosError('timeout exceeded', AxiosError.ECONNABORTED, config);
    if (config.timeout) timer = setTimeout(reject, config.timeout, error);
  });
  return Promise.race([reply, end]).finally(() => clearTimeout(timer));
}

function readRequest(config: InternalAxiosRequestConfig): ApiRequest {
  const headers = Object.entries(config.headers.toJSON());
  return {
    ...readAddress(new URL(axios.getUri(config))),
    method: (config.method ?? 'get').toUpperCase(),
    headers: Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), `${value}`])),
    text: typeof config.data === 'string' ? config.data : '',
  };
}
