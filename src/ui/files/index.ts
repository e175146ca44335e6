export {AttachmentRow} from './AttachmentRow';
export {FilePicker} from './FilePicker';
export type {FileActions} from './fileActions';
export {FileViewer} from './FileViewer';
export {GetReadableSize} from './GetReadableSize';
export type {RemoteFile} from './remoteFile';
