/*
 * Draws one row with a title and text buttons for looking at a file and keeping it. `fileActions`
 * does the work behind the buttons; the row has no state and builds the handlers anew at each
 * render. Where `render` is given, the caller gets those handlers and draws everything, so
 * `title`, `disabled` and `style` then have no effect.
 */
import type {ReactNode} from 'react';
import {Platform, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Button, type ButtonProps} from '../buttons/Button';
import {Flex, Row} from '../layout/Row';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';
import {type FileActionOptions, type FileActions, fileActions} from './fileActions';

interface FileViewerProps extends FileActionOptions {
  /**
   * Only the text in the row: messages and the saved copy take their name from `file`.
   */
  title?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Draws the caller's own controls instead. */
  render?(actions: FileActions): ReactNode;
}

/** The row of a file on the server, to be looked at or kept. */
export function FileViewer({title, disabled, style, render, ...options}: FileViewerProps) {
  const actions = fileActions(options);
  if (render) return render(actions);
  return (
    <Row justify="space-between" style={[styles.row, style]}>
      <Flex>
        <Text numberOfLines={1} ellipsizeMode="tail">
          {title}
        </Text>
      </Flex>
      <Row justify="flex-end">
        {Platform.OS !== 'ios' && (
          <FileButton disabled={disabled} onPress={actions.handlePreview} style={styles.view}>
            VIEW
          </FileButton>
        )}
        <FileButton disabled={disabled} onPress={actions.handleDownload} style={styles.download}>
          DOWNLOAD
        </FileButton>
      </Row>
    </Row>
  );
}

/**
 * The spread comes last, so a `size` or `variant` that is passed in wins over these.
 */
const FileButton = (props: ButtonProps) => <Button size="sm" variant="text" {...props} />;

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: OvColors.Gray2,
  },
  view: {marginLeft: 12},
  download: {marginLeft: 24},
});
