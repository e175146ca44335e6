import {View} from 'react-native';
import {UploadRow} from '@/kits/attachments';
import {type Message, ReplyBox} from '@/kits/conversation';
import {SecondTap} from '@/ui/layout';
import {type useReply} from './useReply';

interface TicketReplyProps {
  reply: ReturnType<typeof useReply>;
  messages: Message[];
}

export const TicketReply = ({reply, messages}: TicketReplyProps) => (
  <ReplyBox
    replyText={reply.replyText}
    onReplyTextChange={reply.changeReplyText}
    submitReq={reply.submitReq}
    attachmentErr={reply.attachmentErr}
    canSend={reply.canSend}
    onAttachFile={reply.attachFile}
    onSubmit={() => void reply.send(messages)}>
    <View>
      {reply.attachments.map(upload => (
        <UploadRow
          key={upload.id}
          upload={upload}
          locked={reply.submitReq.loading}
          onRetry={reply.retryFile}
          onRemove={reply.removeFile}
        />
      ))}
      <SecondTap of={reply.attachments.length} />
    </View>
  </ReplyBox>
);
