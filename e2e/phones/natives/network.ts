/*
 * Sends the app's HTTP calls through `phone.fetch` and reports each by events that begin with the
 * call's id. Android brings the id along, on an iPhone it is counted here and told by a callback;
 * both ways end in `send`.
 */
import {type RunningApp} from '../RunningApp';
import {type Modules} from './modules';

interface Call {
  method: string;
  url: string;
  headers: [name: string, value: string][];
  body?: {string?: string};
  responseType: string;
}

/** Calls go out as the phone sends them, and end with what it tells of them. */
export function network(app: RunningApp): Modules {
  let calls = 0;

  async function send(id: number, {method, url, headers, body, responseType}: Call) {
    const tell = (name: string, ...values: unknown[]) => app.emit(name, [id, ...values]);
    try {
      const reply = await app.phone.fetch(url, {method, headers, body: body?.string});
      // The body is read in full before the first event, so a connection that breaks midway is
      // told as an error alone, without a response before it.
      const bytes = Buffer.from(await reply.arrayBuffer());
      const {status} = reply;
      tell('didReceiveNetworkResponse', status, Object.fromEntries(reply.headers), url);
      // Base64 keeps bytes that are no text, such as a picture's; UTF-8 would replace them.
      tell('didReceiveNetworkData', bytes.toString(responseType === 'base64' ? 'base64' : 'utf8'));
      // No error means that a reply came, whatever its status: a 404 ends here, too.
      tell('didCompleteNetworkResponse', null, false);
    } catch (error) {
      tell('didCompleteNetworkResponse', String(error), false);
    }
  }

  const android = (
    method: string,
    url: string,
    id: number,
    headers: Call['headers'],
    body: Call['body'],
    responseType: string,
  ) => void send(id, {method, url, headers, body, responseType});

  const ios = (
    {data, headers, ...call}: Omit<Call, 'headers'> & {data: Call['body']; headers: object},
    tellId: (id: number) => void,
  ) => {
    const id = ++calls;
    // The app has to know the id before events carry it, so it is told before the call starts.
    tellId(id);
    void send(id, {...call, headers: Object.entries(headers), body: data});
  };

  return {Networking: {sendRequest: app.phone.system === 'android' ? android : ios}};
}
