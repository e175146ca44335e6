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
    reply={reply}
    messages={messages}
    canSend={reply.canSend}
    onAttachFile={() => void reply.attachFile()}>
    <View>
      {reply.attachments.map(upload => (
        <UploadRow
          key={upload.id}
          upload={upload}
          locked={reply.submitReq.loading}
          onRetry={id => void reply.retryFile(id)}
          onRemove={reply.removeFile}
        />
      ))}
      <SecondTap of={reply.attachments.length} />
    </View>
  </ReplyBox>
);
