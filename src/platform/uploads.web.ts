import {type Upload, type UploadReply} from './uploads';

export class UnreadableFile extends Error {
  readonly reason = 'gone';
}

const readFile = async (uri: string): Promise<Blob> =>
  fetch(uri).then(
    picked => picked.blob(),
    cause => {
      throw new UnreadableFile(String(cause));
    },
  );

function headersOf(request: XMLHttpRequest): Record<string, string> {
  const lines = request.getAllResponseHeaders().trim().split('\r\n');
  return Object.fromEntries(lines.map(line => line.split(': ', 2)));
}

/** By the older request object: the newer one tells no progress. */
export async function upload({
  url,
  headers,
  fields,
  file,
  onProgress,
  signal,
}: Upload): Promise<UploadReply> {
  const form = new FormData();
  Object.entries(fields).forEach(([name, value]) => form.append(name, value));
  const content = await readFile(file.uri);
  form.append('file', new Blob([content], {type: file.type}), file.name);

  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
    request.upload.onprogress = ({loaded, total}) => onProgress?.(loaded / total);
    signal?.addEventListener('abort', () => request.abort());
    request.onload = () =>
      resolve({
        status: request.status,
        headers: headersOf(request),
        body: request.responseText,
      });
    request.onerror = request.onabort = () => reject(new Error('Network Error'));
    request.send(form);
  });
}
