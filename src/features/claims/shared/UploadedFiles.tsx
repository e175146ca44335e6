import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ATTACHMENT_UPLOAD_STATUS, RetryIcon, type Upload} from '@/kits/attachments';
import {SecondTap} from '@/ui/layout';
import {ThumbNail, ThumbnailGroup} from '@/ui/thumbnails';
import {FileRow} from './FileRow';

const {FAILED, UPLOADING} = ATTACHMENT_UPLOAD_STATUS;

const isPicture = ({file}: Upload) => file.type.includes('image');

interface UploadedFilesProps {
  uploads: readonly Upload[];
  onOpen: (picture: Upload) => void;
  onRemove: (id: number) => void;
  onRetry: (id: number) => void;
  /** Nothing can be changed now. */
  locked?: boolean;
  /** Stands in the row of pictures. */
  children?: ReactNode;
}

/** The files that a seller has added: pictures first, then the others. */
export function UploadedFiles({
  uploads,
  onOpen,
  onRemove,
  onRetry,
  locked = false,
  children,
}: UploadedFilesProps) {
  return (
    <View>
      <ThumbnailGroup>
        {uploads.filter(isPicture).map(upload => {
          const {id, file, status} = upload;
          return (
            <ThumbNail
              key={id}
              url={file.uri}
              accessibilityLabel={file.name}
              loading={status === UPLOADING}
              onPress={() => onOpen(upload)}
              onClose={locked ? undefined : () => onRemove(id)}
              customIcon={
                status === FAILED &&
                !locked && (
                  <View pointerEvents="box-none" style={styles.retry}>
                    <RetryIcon
                      size={32}
                      aria-label={`Retry ${file.name}`}
                      touchableStyle={styles.disc}
                      onPress={() => onRetry(id)}
                    />
                  </View>
                )
              }
            />
          );
        })}
        {children}
      </ThumbnailGroup>
      {uploads
        .filter(upload => !isPicture(upload))
        .map(({id, file, status}) => (
          <FileRow
            key={id}
            fileName={file.name}
            size={file.size}
            loading={status === UPLOADING}
            onRetry={status === FAILED && !locked ? () => onRetry(id) : undefined}
            onRemove={locked ? undefined : () => onRemove(id)}
          />
        ))}
      <SecondTap of={uploads.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  retry: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  disc: {padding: 6, borderRadius: 22, backgroundColor: 'white'},
});
