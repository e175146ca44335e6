import {pickFile} from '@/kits/attachments';
import {uploadToSupport, useReplyDraft} from '@/kits/conversation';
import {type Attachment, fixAttachmentName} from '@/runtime/files';
import {rememberReply} from '../shared/repliedIssues';
import {submitReply} from './requests';
import {targets, tracker} from './targets';

async function upload(file: Attachment) {
  const result = await uploadToSupport('/support/attachments', file);
  const outcome = result.error ? 'FAILED' : 'SUCCESSFUL';
  tracker.target(targets[`REPLY_ATTACH_DOCUMENT_${outcome}`]).plain();
  return result;
}

/** An answer to a ticket while it is written and sent. */
export function useReply(issueId: string) {
  const draft = useReplyDraft({
    id: issueId,
    tracker,
    upload,
    async submit(reply, sending) {
      const result = await submitReply(issueId, reply, sending);
      if (!result.error) rememberReply(issueId);
      return result;
    },
  });

  return {
    ...draft,
    canSend:
      (draft.hasText || draft.attachments.some(({response}) => response)) && !draft.isUploading,
    async attachFile() {
      const target = tracker.target(targets.REPLY_ATTACH_FILE);
      target.click();
      draft.forgetAttachmentErr();
      const picked = await pickFile();
      if (!picked) return target.cancel();
      target.action('PICK');
      const file = {...picked};
      fixAttachmentName(file);
      const ended = await draft.addFile(file);
      if (ended && 'problem' in ended) target.action('VALIDATION_ERR');
    },
  };
}
