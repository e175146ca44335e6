import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ownWords} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Field, TextField} from '@/ui/inputs';
import {Loader} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Message} from './message';
import {Sender} from './Sender';
import {type ReplyDraft} from './useReplyDraft';
import {Warning} from './Warning';

interface ReplyBoxProps {
  reply: ReplyDraft;
  /** The conversation so far. */
  messages?: Message[] | null;
  /** The most characters taken. */
  maxLength?: number;
  canSend: boolean;
  onAttachFile: () => void;
  /** The files that go with the reply. */
  children?: ReactNode;
}

/** Where the seller answers, below the messages. */
export function ReplyBox({
  reply: {replyText, changeReplyText, submitReq, attachmentErr, send},
  messages,
  maxLength,
  canSend,
  onAttachFile,
  children,
}: ReplyBoxProps) {
  const {loading, error} = submitReq;
  return (
    <View style={styles.box}>
      <Sender createdBy="SELLER" />
      <Field label="Reply" style={styles.field}>
        <TextField
          multiline
          height={96}
          value={replyText}
          editable={!loading}
          charLimit={maxLength}
          onChangeText={changeReplyText}
        />
      </Field>
      <Text type={TextType.CAPTION}>Note: Maximum size for attachments is 10MB</Text>
      {children}
      {loading && <Loader />}
      {error && (
        <Warning
          message={ownWords(error, 'Failed to update your reply. Please try after some time.')}
        />
      )}
      {attachmentErr ? <Warning message={attachmentErr} /> : null}
      <Row justify="flex-end" spacing={16} style={styles.actions}>
        <Button variant="outline" disabled={loading} onPress={onAttachFile}>
          Attach file
        </Button>
        <Button disabled={loading || !canSend} onPress={() => void send(messages)}>
          Send
        </Button>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  field: {marginVertical: 8},
  actions: {marginTop: 12},
});
