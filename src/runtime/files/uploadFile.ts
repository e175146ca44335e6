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

export interface UploadResult<Response> {
  response?: Response;
  error?: unknown;
}

/** File names travel in headers, too, and those hold plain ASCII only. */
const headerText = (value: string) =>
  /^[\x20-\x7e]*$/.test(value) ? value : encodeURIComponent(value);

/** For so long nothing may move, in milliseconds. What the phone has let go can still be on its way. */
const LONGEST_SILENCE = 25_000;

/** Rejects once nothing has moved for too long. */
async function uploadWhileHeard({onProgress, ...form}: Upload, longestSilence?: number) {
  const line = new AbortController();
  const listen = () => setTimeout(() => line.abort(), longestSilence);
  let silence = listen();
  const hear = (sent: number) => {
    clearTimeout(silence);
    silence = listen();
    onProgress?.(sent);
  };
  try {
    return await upload({...form, signal: line.signal, onProgress: hear});
  } catch (cause) {
    if (cause instanceof UnreadableFile) throw cause;
    throw failedCall(line.signal.aborted ? 'too slow' : 'lost');
  } finally {
    clearTimeout(silence);
  }
}

function read(body: string): unknown {
  try {
    return body ? JSON.parse(body) : undefined;
  } catch {
    // A proxy's page, or half an answer.
    throw failedCall('lost');
  }
}

/** Twice does no harm: a file belongs to nothing until what it was added to is sent. */
const send = withRetries(
  withTokenRefresh(async ({timeout, ...form}: Upload & {timeout?: number}): Promise<unknown> => {
    const {url, headers} = mobileApiTarget(form.url, form.headers);
    const reply = await uploadWhileHeard({...form, url, headers}, timeout);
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
  // A picture may be cut anew for the next try.
  return trying(JSON.stringify([path, fields, headers]), async () => {
    try {
      const reply = await send({url: path, headers, fields, file: {uri, name, type}, onProgress});
      return {response: reply as Response | undefined};
    } catch (error) {
      if (error instanceof UnreadableFile) return {error: 'PERMISSION_DENIED'};
      return {error: (error instanceof RequestFailure && error.reply) || error};
    }
  });
}
