import {ActivityIndicator, StyleSheet} from 'react-native';
import {RetryIcon} from '@/kits/attachments';
import {GetReadableSize} from '@/ui/files';
import {CloseIconCircular, DownloadIcon} from '@/ui/icons';
import {Row, slopFor, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';

interface FileRowProps {
  fileName: string;
  /** In bytes. */
  size?: number | null;
  loading?: boolean;
  onRetry?: () => void;
  onDownload?: () => void;
  onRemove?: () => void;
}

/** A file that is no picture, and what can be done with it. */
export const FileRow = ({
  fileName,
  size,
  loading = false,
  onRetry,
  onDownload,
  onRemove,
}: FileRowProps) => (
  <Row spacing={12} style={styles.row}>
    <Text numberOfLines={1} style={styles.name}>
      {fileName}
    </Text>
    {!!size && <Text type={TextType.CAPTION}>{GetReadableSize(size)}</Text>}
    <Row spacing={12} style={styles.actions}>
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
  name: {flexShrink: 1},
  actions: {marginLeft: 'auto'},
});
