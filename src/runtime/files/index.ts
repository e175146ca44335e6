export {
  fixAttachmentName,
  isDownloadableFile,
  ONE_MB,
  validateAttachment,
  type Attachment,
} from './attachments';
export {downloadFile, saveDocument, type SavedFile} from './downloadFile';
export {NO_ROOM, uploadFile, type UploadResult} from './uploadFile';
