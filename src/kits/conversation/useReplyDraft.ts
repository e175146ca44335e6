import {useRef, useState} from 'react';
import {ATTACHMENT_UPLOAD_STATUS, interrupted, type Upload, useUploads} from '@/kits/attachments';
import {dropPicked} from '@/platform/pickedFiles';
import {type PageTracker} from '@/runtime/analytics';
import {type Attachment, type UploadResult} from '@/runtime/files';
import {type RequestError, type RequestResult, useAction} from '@/runtime/net';
import {confirm, snackbar} from '@/ui/overlays';
import {useKept, useUnsaved} from '@/ui/page';
import {checkSupportFile} from './supportFiles';
import {type Message, type Sending, toHtml} from './message';

const {FAILED, SUCCESS, UPLOADING} = ATTACHMENT_UPLOAD_STATUS;

export interface Reply {
  thread: {text: string; createdBy: 'SELLER'; contentType: 'TEXT_HTML'};
  attachments: {fileName: string; fileUploadUrl: string; size: number}[];
}

type Files = ReturnType<typeof useUploads<{url: string}>>[0];

interface ReplyDraftOptions {
  /** What is answered. */
  id: string;
  tracker: PageTracker;
  upload: (file: Attachment) => Promise<UploadResult<{url: string}>>;
  submit: (reply: Reply, sending: Sending) => Promise<RequestResult<unknown>>;
}

/** An answer while it is written and sent. */
export function useReplyDraft({id, tracker, upload, submit}: ReplyDraftOptions) {
  const name = `reply/${id}`;
  const kept = useKept<{replyText: string; attachments: Files}>(name);
  const [replyText, changeReplyText] = useState(kept?.replyText ?? '');
  const [attachmentErr, setAttachmentErr] = useState('');
  const [failure, setFailure] = useState<RequestError>();
  const first = kept?.attachments;
  const [attachments, {add, retry, remove}] = useUploads(upload, {name, first});
  /** The screen may show them later. */
  const sentHere = useRef<Message[]>([]);
  const target = (name: string) => tracker.target(`Reply_${name}`);

  const hasText = replyText.trim() !== '';
  // A file that failed is nothing by itself.
  const hasDraft = hasText || attachments.some(({status}) => status !== FAILED);
  const unsaved = useUnsaved({
    name,
    work: hasDraft ? {replyText, attachments: interrupted(attachments)} : undefined,
    ask: () => mayDiscardReply(tracker),
  });

  const {busy, run: send} = useAction(async (shown?: Message[] | null) => {
    target('Send').click();
    const sent = attachments.filter(({status}) => status === SUCCESS);
    setFailure(undefined);
    const reply: Reply = {
      thread: {text: toHtml(replyText.trim()), createdBy: 'SELLER', contentType: 'TEXT_HTML'},
      attachments: sent.flatMap(({file: {name, size}, response}) =>
        response ? [{fileName: name, fileUploadUrl: response.url, size}] : [],
      ),
    };
    const known = [shown, sentHere.current];
    // What comes back from an earlier visit may have been sent there.
    const isRetry = !!(failure ?? kept);
    const {error} = await unsaved.send(() => submit(reply, {known, isRetry}));
    setFailure(error);
    if (error) return;
    sentHere.current.push({...reply.thread, createdDate: new Date().toISOString()});
    // On a slow line it stands among the messages much later.
    snackbar.show({text: 'Your reply was sent.'});
    changeReplyText('');
    // Those that failed are still to be sent.
    remove(...sent.map(({id}) => id));
  });

  return {
    replyText,
    changeReplyText,
    attachments,
    /** What is wrong with a file that was to come along. */
    attachmentErr,
    /** What was written stands still meanwhile. */
    submitReq: {loading: busy, error: failure},
    hasText,
    isUploading: attachments.some(({status}) => status === UPLOADING),
    forgetAttachmentErr: () => setAttachmentErr(''),
    /** Resolves with what keeps the file from coming along, or with how its upload ended. */
    async addFile(
      file: Attachment,
    ): Promise<{problem: string} | Upload<{url: string}> | undefined> {
      const problem = await checkSupportFile(file);
      if (!problem) return add(file);
      dropPicked(file.uri);
      setAttachmentErr(problem);
      return {problem};
    },
    retryFile(id: number) {
      target('Attach_File').action('RETRY');
      return retry(id);
    },
    removeFile(id: number) {
      target('Attach_Document_Remove').plain();
      target('Attach_File').action('REMOVE');
      remove(id);
    },
    /** Hears which messages are shown. */
    send,
  };
}

export type ReplyDraft = ReturnType<typeof useReplyDraft>;

/** Asks before a written reply is lost. */
async function mayDiscardReply(tracker: PageTracker): Promise<boolean> {
  const isDiscarded = await confirm({
    title: 'Discard reply?',
    message:
      'Your written reply will not be saved in the system.\nDo you want to discard the draft?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });
  const target = tracker.target('Reply');
  if (isDiscarded) target.action('DISCARD');
  else target.cancel();
  return isDiscarded;
}
