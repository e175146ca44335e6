export {CameraIcon} from './CameraIcon';
export {pickAttachments, type PickedAttachments} from './pickAttachments';
export {pickFile} from './pickFile';
export {RetryIcon} from './RetryIcon';
export {UploadRow} from './UploadRow';
export {ATTACHMENT_UPLOAD_STATUS, interrupted, type Upload, useUploads} from './useUploads';
