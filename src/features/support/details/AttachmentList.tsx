import {type IssueAttachment} from '@/kits/conversation';
import {AttachmentRow} from '@/ui/files';

interface AttachmentListProps {
  attachments?: IssueAttachment[] | null;
  onDownload: (attachment: IssueAttachment) => void;
}

/** Files that came with a message, to be saved. */
export const AttachmentList = ({attachments, onDownload}: AttachmentListProps) =>
  attachments?.map((attachment, index) => (
    <AttachmentRow
      key={index}
      fileName={attachment.fileName ?? ''}
      size={attachment.size ?? undefined}
      actions={{Download: () => onDownload(attachment)}}
    />
  ));
