import {AttachmentRow} from '@/ui/files';
import {ATTACHMENT_UPLOAD_STATUS as STATUS, type Upload} from './useUploads';

const looks = {
  [STATUS.UPLOADING]: AttachmentRow.TYPE.DEFAULT,
  [STATUS.SUCCESS]: AttachmentRow.TYPE.SUCCESS,
  [STATUS.FAILED]: AttachmentRow.TYPE.ERROR,
};

interface UploadRowProps {
  upload: Upload;
  /** Nothing can be changed now. */
  locked?: boolean;
  onRetry: (id: number) => void;
  onRemove: (id: number) => void;
}

/** A file that the seller has added, and how far it has come. */
export function UploadRow({
  upload: {id, file, status},
  locked = false,
  onRetry,
  onRemove,
}: UploadRowProps) {
  const retry = status === STATUS.FAILED && {Retry: () => onRetry(id)};
  return (
    <AttachmentRow
      fileName={file.name}
      size={file.size}
      type={looks[status]}
      loading={status === STATUS.UPLOADING}
      actions={locked ? undefined : {...retry, Remove: () => onRemove(id)}}
    />
  );
}
