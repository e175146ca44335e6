import {uploadToSupport} from '@/kits/conversation';
import {type Attachment} from '@/runtime/files';
import {draftTracker, targets} from './targets';

/** Between choosing a file and sending it off. */
const UPLOAD_DELAY = 500;

/** Sends a file that a new ticket takes along. */
export async function sendDocument(file: Attachment) {
  await new Promise(resolve => setTimeout(resolve, UPLOAD_DELAY));
  const result = await uploadToSupport('/support/attachments', file);
  const outcome = result.response ? targets.UPLOAD_FILE_SUCCESS : targets.UPLOAD_FILE_FAILURE;
  draftTracker.target(outcome).plain();
  return result;
}
