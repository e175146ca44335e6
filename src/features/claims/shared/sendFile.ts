import {uploadToSupport} from '@/kits/conversation';
import {type Attachment} from '@/runtime/files';

/** Resolves with the address of the file in the marketplace's store of proofs. */
export const sendFile = (file: Attachment) =>
  uploadToSupport('/napi?uriPath=payments-rest/uploadTvgClaimFile', file);
