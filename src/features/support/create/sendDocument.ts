import {uploadToSupport} from '@/kits/conversation';
import {type Attachment} from '@/runtime/files';
import {draftTracker, targets} from './targets';

/** Sends a file that a new ticket takes along. */
export async function sendDocument(file: Attachment) {
  const result = await uploadToSupport('/support/attachments', file);
  const outcome = result.response ? targets.UPLOAD_FILE_SUCCESS : targets.UPLOAD_FILE_FAILURE;
  draftTracker.target(outcome).plain();
  return result;
}
