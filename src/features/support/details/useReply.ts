import {useState} from 'react';
import {ATTACHMENT_UPLOAD_STATUS, pickFile, useUploads} from '@/kits/attachments';
import {checkSupportFile, escapeHtml, uploadToSupport} from '@/kits/conversation';
import {type Attachment, fixAttachmentName} from '@/runtime/files';
import {useAction, useRequest} from '@/runtime/net';
import {type Reply, submitReply} from './requests';
import {targets, tracker} from './targets';

const {UPLOADING} = ATTACHMENT_UPLOAD_STATUS;

/** Between choosing a file and sending it off. */
const UPLOAD_DELAY = 1000;

const upload = async (file: Attachment) => {
  await new Promise(resolve => setTimeout(resolve, UPLOAD_DELAY));
  return uploadToSupport('/support/attachments', file);
};

type AttachedFile = ReturnType<typeof useUploads<{url: string}>>[0][number];

const toReply = (text: string, files: readonly AttachedFile[]): Reply => ({
  thread: {text: escapeHtml(text.trim()), createdBy: 'SELLER', contentType: 'TEXT_HTML'},
  attachments: files.flatMap(({file: {name, size}, response}) =>
    response ? [{fileName: name, fileUploadUrl: response.url, size}] : [],
  ),
});

interface ReplyOptions {
  /** Support has the answer, whether the seller is still here or not. */
  onReplied: () => void;
  /** The seller is, and the box is empty again. */
  onCleared: () => void;
}

/** An answer to a ticket while it is written and sent. It ends with the screen. */
export function useReply(issueId: string, {onReplied, onCleared}: ReplyOptions) {
  const [replyText, changeReplyText] = useState('');
  const [attachmentErr, setAttachmentErr] = useState('');
  const [attachments, {add, retry, remove, clear}] = useUploads(upload);
  const [submitReq, {submit}] = useRequest(async (reply: Reply) => {
    const result = await submitReply(issueId, reply);
    if (!result.error) onReplied();
    return result;
  });

  const reportUpload = async (ending: ReturnType<typeof add>) => {
    const ended = await ending;
    if (!ended) return;
    const outcome = ended.error ? 'FAILED' : 'SUCCESSFUL';
    tracker.target(targets[`REPLY_ATTACH_DOCUMENT_${outcome}`]).plain();
  };

  const attachFile = async () => {
    const target = tracker.target(targets.REPLY_ATTACH_FILE);
    target.click();
    setAttachmentErr('');
    const picked = await pickFile();
    if (!picked) return target.cancel();
    target.action('PICK');
    const file = {...picked};
    fixAttachmentName(file);
    const problem = await checkSupportFile(file);
    if (problem) {
      target.action('VALIDATION_ERR');
      setAttachmentErr(problem);
      return;
    }
    await reportUpload(add(file));
  };

  const send = useAction(async () => {
    tracker.target(targets.REPLY_SEND).click();
    const {error} = await submit(toReply(replyText, attachments));
    if (error) return;
    changeReplyText('');
    clear();
    onCleared();
  });

  const hasText = replyText.trim() !== '';
  return {
    replyText,
    changeReplyText,
    attachments,
    attachmentErr,
    submitReq: {loading: send.busy, error: submitReq.error},
    hasDraft: hasText || attachments.length > 0,
    canSend:
      (hasText || attachments.some(({response}) => response)) &&
      attachments.every(({status}) => status !== UPLOADING),
    attachFile,
    retryFile(id: number) {
      tracker.target(targets.REPLY_ATTACH_FILE).action('RETRY');
      void reportUpload(retry(id));
    },
    removeFile(id: number) {
      tracker.target(targets.REPLY_ATTACH_FILE).action('REMOVE');
      tracker.target(targets.REPLY_ATTACH_DOCUMENT_REMOVE).plain();
      remove(id);
    },
    send: send.run,
  };
}
