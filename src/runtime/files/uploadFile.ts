import {UnreadableFile, upload, type Upload} from '@/platform/uploads';
import {mobileApiTarget, RequestFailure, trying, withTokenRefresh} from '@/runtime/net';
import {parseJson} from '@/runtime/util';

export interface UploadResult<Response> {
  response?: Response;
  error?: unknown;
}

/** File names travel in headers, too, and those hold plain ASCII only. */
const headerText = (value: string) =>
  /^[\x20-\x7e]*$/.test(value) ? value : encodeURIComponent(value);

const send = withTokenRefresh(async ({url, headers, ...form}: Upload): Promise<string> => {
  const target = mobileApiTarget(url, headers);
  const reply = await upload({...form, url: target.url, headers: target.headers});
  if (reply.status === 200) return reply.body;
  const body = parseJson(reply.body, reply.body);
  throw new RequestFailure('Upload refused', {...reply, statusText: '', body});
});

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
      const body = await send({url: path, headers, fields, file: {uri, name, type}, onProgress});
      return {response: body ? JSON.parse(body) : undefined};
    } catch (error) {
      if (error instanceof UnreadableFile) return {error: 'PERMISSION_DENIED'};
      return {error: (error instanceof RequestFailure && error.reply) || error};
    }
  });
}
