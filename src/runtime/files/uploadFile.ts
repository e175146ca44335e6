import {UnreadableFile, upload, type Upload} from '@/platform/uploads';
import {
  failedCall,
  mobileApiTarget,
  refusedCall,
  RequestFailure,
  trying,
  withRetries,
  withTokenRefresh,
} from '@/runtime/net';
import {parseJson} from '@/runtime/util';
import {NO_ROOM} from './room';
import {LONGEST_SILENCE, whileHeard} from './whileHeard';

const problems = {
  gone: {message: 'It is no longer on your phone. Please pick it again.'},
  'no room': {message: NO_ROOM},
  refused: 'PERMISSION_DENIED',
};

export interface UploadResult<Response> {
  response?: Response;
  error?: unknown;
}

/** File names travel in headers, too, and those hold plain ASCII only. */
const headerText = (value: string) =>
  /^[\x20-\x7e]*$/.test(value) ? value : encodeURIComponent(value);

function read(body: string): unknown {
  try {
    return body ? JSON.parse(body) : undefined;
  } catch {
    // A proxy's page, or half an answer.
    throw failedCall('lost');
  }
}

interface UploadCall extends Upload {
  timeout?: number;
}

/** Twice does no harm: a file belongs to nothing until what it was added to is sent. */
const send = withRetries(
  withTokenRefresh(async ({timeout, onProgress, ...form}: UploadCall): Promise<unknown> => {
    const {url, headers} = mobileApiTarget(form.url, form.headers);
    const reply = await whileHeard((signal, hear) => {
      const tell = (sent: number) => {
        hear();
        onProgress?.(sent);
      };
      return upload({...form, url, headers, signal, onProgress: tell});
    }, timeout);
    if (reply.status === 200) return read(reply.body);
    throw refusedCall({...reply, statusText: '', body: parseJson(reply.body, reply.body)});
  }),
  {longest: [LONGEST_SILENCE, LONGEST_SILENCE]},
);

/** Sends a picked file to a path of the mobile API. Never rejects. */
export async function uploadFile<Response = unknown>(
  path: string,
  attachment: Upload['file'] | undefined,
  fields: Record<string, string> = {},
  extraHeaders: Record<string, string> = {},
  onProgress?: (sent: number) => void,
): Promise<UploadResult<Response>> {
  if (!attachment) return {error: 'Failed'};
  const {uri, name, type} = attachment;
  const headers = Object.fromEntries(
    Object.entries(extraHeaders).map(([header, value]) => [header, headerText(value)]),
  );
  // Named without the file: a picture that was cut anew is another try of the same.
  return trying(JSON.stringify([path, fields, headers]), async () => {
    try {
      const reply = await send({url: path, headers, fields, file: {uri, name, type}, onProgress});
      return {response: reply as Response | undefined};
    } catch (error) {
      if (error instanceof UnreadableFile) return {error: problems[error.reason]};
      return {error: (error instanceof RequestFailure && error.reply) || error};
    }
  });
}
