export {AttachmentRow} from './AttachmentRow';
export {FilePicker} from './FilePicker';
export {downloadAndTell} from './downloadAndTell';
export type {FileActions} from './fileActions';
export {FileViewer} from './FileViewer';
export {GetReadableSize} from './GetReadableSize';
export type {RemoteFile} from './remoteFile';
