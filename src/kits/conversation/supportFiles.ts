import {
  type Attachment,
  ONE_MB,
  uploadFile,
  type UploadResult,
  validateAttachment,
} from '@/runtime/files';

/** What keeps support from taking a file; the empty text when nothing does. */
export const checkSupportFile = (file: Attachment): Promise<string> =>
  validateAttachment(file, 10 * ONE_MB, '10MB');

/** Resolves with the address by which a message names the file. Without one it has not arrived. */
export async function uploadToSupport(
  path: string,
  file: Attachment,
): Promise<UploadResult<{url: string}>> {
  const headers = {uploadFileName: file.name};
  const {response, error} = await uploadFile<{url?: string} | undefined>(path, file, {}, headers);
  return response?.url
    ? {response: {url: response.url}}
    : {error: error ?? {message: 'The file got lost'}};
}
