import {ATTACHMENT_UPLOAD_STATUS} from '@/kits/attachments';
import {ReplyBox} from '@/kits/conversation';
import {AttachmentRow} from '@/ui/files';
import {type useReply} from './useReply';

const {TYPE} = AttachmentRow;

const looks = {
  [ATTACHMENT_UPLOAD_STATUS.UPLOADING]: {type: TYPE.DEFAULT, loading: true},
  [ATTACHMENT_UPLOAD_STATUS.SUCCESS]: {type: TYPE.SUCCESS, action: 'Remove'},
  [ATTACHMENT_UPLOAD_STATUS.FAILED]: {type: TYPE.ERROR, action: 'Retry'},
};

interface TicketReplyProps {
  reply: ReturnType<typeof useReply>;
}

export function TicketReply({reply}: TicketReplyProps) {
  const {attachments, submitReq, retryFile, removeFile} = reply;
  return (
    <ReplyBox
      replyText={reply.replyText}
      onReplyTextChange={reply.changeReplyText}
      submitReq={submitReq}
      attachmentErr={reply.attachmentErr}
      canSend={reply.canSend}
      onAttachFile={reply.attachFile}
      onSubmit={reply.send}>
      {attachments.map(({id, file, status}) => {
        const {action, ...look} = {action: undefined, ...looks[status]};
        return (
          <AttachmentRow
            key={id}
            fileName={file.name}
            size={file.size}
            {...look}
            action={submitReq.loading ? undefined : action}
            onActionPress={() => (action === 'Retry' ? retryFile : removeFile)(id)}
          />
        );
      })}
    </ReplyBox>
  );
}
