export {
  fixAttachmentName,
  isDownloadableFile,
  ONE_MB,
  validateAttachment,
  type Attachment,
} from './attachments';
export {downloadFile, saveDocument, type SavedFile} from './downloadFile';
export {downloadProblem, NO_ROOM} from './room';
export {uploadFile, type UploadResult} from './uploadFile';
