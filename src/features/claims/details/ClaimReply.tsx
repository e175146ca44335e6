import {pickAttachments, type Upload} from '@/kits/attachments';
import {type Message, ReplyBox, type ReplyDraft} from '@/kits/conversation';
import {serverWords} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {snackbar} from '@/ui/overlays';
import {CAMERA_REASON} from '../shared/messages';
import {UploadedFiles} from '../shared/UploadedFiles';
import {targets, tracker} from './targets';

const tellFailure = ({file: {name}, error}: Upload) =>
  snackbar.show({
    text: `Error while uploading ${name}. ${serverWords(error, 'Please retry.')}`,
    error,
  });

interface ClaimReplyProps {
  reply: ReplyDraft;
  messages?: Message[] | null;
}

/** Where the seller answers the marketplace, with photos if need be. */
export function ClaimReply({reply, messages}: ClaimReplyProps) {
  const [, {goToTVG}] = useAppNavigator();

  const attach = async () => {
    const picked = await pickAttachments({
      title: 'Upload document or image',
      cameraTitle: 'Please take a picture',
      cameraReason: CAMERA_REASON,
    });
    if (!picked) return;
    tracker.target(targets.REPLY_ATTACH_FILE).click();
    reply.forgetAttachmentErr();
    picked.files.forEach(async file => {
      const outcome = await reply.addFile(file);
      if (!outcome) return;
      if ('problem' in outcome) {
        snackbar.show({text: `Error on file ${file.name}. ${outcome.problem}`, error: null});
      } else if (outcome.error) tellFailure(outcome);
    });
  };
  const retry = async (id: number) => {
    const upload = await reply.retryFile(id);
    if (upload?.error) tellFailure(upload);
  };
  return (
    <ReplyBox
      reply={reply}
      messages={messages}
      maxLength={1000}
      canSend={reply.hasText && !reply.isUploading}
      onAttachFile={() => void attach()}>
      <UploadedFiles
        uploads={reply.attachments}
        locked={reply.submitReq.loading}
        onRetry={id => void retry(id)}
        onRemove={reply.removeFile}
        onOpen={({id, file: {uri}}) =>
          goToTVG({
            screen: 'TVGImagePreview',
            params: {uri, actions: {deleteImage: () => reply.removeFile(id)}},
          })
        }
      />
    </ReplyBox>
  );
}
