import {UploadRow} from '@/kits/attachments';
import {ReplyBox} from '@/kits/conversation';
import {type useReply} from './useReply';

interface TicketReplyProps {
  reply: ReturnType<typeof useReply>;
}

export const TicketReply = ({reply}: TicketReplyProps) => (
  <ReplyBox
    replyText={reply.replyText}
    onReplyTextChange={reply.changeReplyText}
    submitReq={reply.submitReq}
    attachmentErr={reply.attachmentErr}
    canSend={reply.canSend}
    onAttachFile={reply.attachFile}
    onSubmit={reply.send}>
    {reply.attachments.map(upload => (
      <UploadRow
        key={upload.id}
        upload={upload}
        locked={reply.submitReq.loading}
        onRetry={reply.retryFile}
        onRemove={reply.removeFile}
      />
    ))}
  </ReplyBox>
);
