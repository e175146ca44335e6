import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ATTACHMENT_UPLOAD_STATUS, FileRow, RetryIcon, type Upload} from '@/kits/attachments';
import {SecondTap} from '@/ui/layout';
import {ThumbNail, ThumbnailGroup} from '@/ui/thumbnails';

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
  const actionsFor = ({id, status}: Upload) => ({
    retry: status === FAILED && !locked ? () => onRetry(id) : undefined,
    remove: locked ? undefined : () => onRemove(id),
  });
  return (
    <View>
      <ThumbnailGroup>
        {uploads.filter(isPicture).map(upload => {
          const {retry, remove} = actionsFor(upload);
          return (
            <ThumbNail
              key={upload.id}
              url={upload.file.uri}
              accessibilityLabel={upload.file.name}
              loading={upload.status === UPLOADING}
              onPress={() => onOpen(upload)}
              onClose={remove}
              customIcon={
                retry && (
                  <View pointerEvents="box-none" style={styles.retry}>
                    <RetryIcon
                      size={32}
                      aria-label={`Retry ${upload.file.name}`}
                      touchableStyle={styles.disc}
                      onPress={retry}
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
        .map(upload => {
          const {retry, remove} = actionsFor(upload);
          return (
            <FileRow
              key={upload.id}
              fileName={upload.file.name}
              size={upload.file.size}
              loading={upload.status === UPLOADING}
              onRetry={retry}
              onRemove={remove}
            />
          );
        })}
      <SecondTap of={uploads.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  retry: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  disc: {padding: 6, borderRadius: 22, backgroundColor: 'white'},
});
