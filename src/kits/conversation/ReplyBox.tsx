import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {failureText, type RequestError} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Field, TextField} from '@/ui/inputs';
import {Loader} from '@/ui/display';
import {Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Sender} from './Sender';
import {Warning} from './Warning';

interface ReplyBoxProps {
  replyText: string;
  onReplyTextChange: (text: string) => void;
  /** The most characters taken. */
  maxLength?: number;
  /** The reply on its way, and why the last one failed. What was written stands still meanwhile. */
  submitReq: {loading: boolean; error?: RequestError};
  /** What is wrong with a file that was to come along. */
  attachmentErr?: string;
  canSend: boolean;
  onAttachFile: () => void;
  onSubmit: () => void;
  /** The files that go with the reply. */
  children?: ReactNode;
}

/** Where the seller answers, below the messages. */
export function ReplyBox({
  replyText,
  onReplyTextChange,
  maxLength,
  submitReq: {loading, error},
  attachmentErr,
  canSend,
  onAttachFile,
  onSubmit,
  children,
}: ReplyBoxProps) {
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
          onChangeText={onReplyTextChange}
        />
      </Field>
      <Text type={TextType.CAPTION}>Note: Maximum size for attachments is 10MB</Text>
      {children}
      {loading && <Loader />}
      {error && (
        <Warning
          message={failureText(error, 'Failed to update your reply. Please try after some time.')}
        />
      )}
      {attachmentErr ? <Warning message={attachmentErr} /> : null}
      <Row justify="flex-end" spacing={16} style={styles.actions}>
        <Button variant="outline" disabled={loading} onPress={onAttachFile}>
          Attach file
        </Button>
        <Button disabled={loading || !canSend} onPress={onSubmit}>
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
