import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatMoment} from '@/ui/format';
import {extractTextFromHTML, RenderHTML} from '@/ui/html';
import {Chevron} from '@/ui/icons';
import {PressableRow, Row} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type IssueThread} from './records';
import {Sender} from './Sender';

interface ThreadViewProps {
  thread: IssueThread;
  /** At first no more than the beginning is shown. */
  minimized?: boolean;
  onToggle?: (minimized: boolean) => void;
  /** Draws what came with the message. */
  renderFiles?: (minimized: boolean) => ReactNode;
}

/** One message of a conversation, under a header that opens and closes it. */
export function ThreadView({
  thread: {text, contentType, createdBy, createdDate},
  minimized: startsMinimized = true,
  onToggle,
  renderFiles,
}: ThreadViewProps) {
  const [minimized, setMinimized] = useState(startsMinimized);
  const toggle = () => {
    setMinimized(!minimized);
    onToggle?.(!minimized);
  };
  const isPlain = contentType === 'TEXT_PLAIN';
  return (
    <View style={styles.message}>
      <PressableRow
        justify="space-between"
        aria-expanded={!minimized}
        style={styles.header}
        onPress={toggle}>
        <Sender createdBy={createdBy} />
        <Row>
          <Text type={TextType.CAPTION}>{formatMoment(createdDate)}</Text>
          <Chevron isOpen={!minimized} />
        </Row>
      </PressableRow>
      <View style={styles.body}>
        {minimized ? (
          <Text numberOfLines={2} color={OvColors.Gray5}>
            {isPlain ? text?.replaceAll('\n', ' ') : extractTextFromHTML(text ?? '')}
          </Text>
        ) : isPlain ? (
          <Text selectable>{text}</Text>
        ) : (
          <RenderHTML html={text} />
        )}
        {renderFiles?.(minimized)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  message: {
    padding: 12,
    paddingTop: 0,
    borderBottomWidth: 1,
    borderBottomColor: OvColors.GrayBottomBorder,
    backgroundColor: OvColors.White,
  },
  header: {minHeight: 48},
  body: {marginHorizontal: 32},
});
