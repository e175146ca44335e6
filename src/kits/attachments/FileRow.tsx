import {ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {GetReadableSize} from '@/ui/files';
import {CloseIconCircular, DownloadIcon} from '@/ui/icons';
import {Row, slopFor, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {RetryIcon} from './RetryIcon';

interface FileRowProps {
  fileName: string;
  /** In bytes; 0 where nobody knows. */
  size?: number;
  loading?: boolean;
  onRetry?: () => void;
  onDownload?: () => void;
  onRemove?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A file that is no picture, and what can be done with it. */
export const FileRow = ({
  fileName,
  size = 0,
  loading = false,
  onRetry,
  onDownload,
  onRemove,
  style,
}: FileRowProps) => (
  <Row justify="space-between" spacing={12} style={[styles.row, style]}>
    <Row spacing={8} style={styles.file}>
      <Text numberOfLines={1} ellipsizeMode="tail" style={styles.name}>
        {fileName}
      </Text>
      {size > 0 && <Text type={TextType.CAPTION}>{GetReadableSize(size)}</Text>}
    </Row>
    <Row spacing={12}>
      {loading && <ActivityIndicator />}
      {onRetry && <RetryIcon aria-label={`Retry ${fileName}`} onPress={onRetry} />}
      {onDownload && (
        <DownloadIcon
          color={OvColors.Blue}
          aria-label={`Download ${fileName}`}
          onPress={onDownload}
        />
      )}
      {onRemove && (
        <Touchable aria-label={`Remove ${fileName}`} hitSlop={slopFor(24)} onPress={onRemove}>
          <CloseIconCircular color={OvColors.Black} fillColor={OvColors.White} />
        </Touchable>
      )}
    </Row>
  </Row>
);

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: OvColors.Gray2,
    backgroundColor: OvColors.White,
  },
  file: {flexShrink: 1},
  name: {flexShrink: 1},
});
