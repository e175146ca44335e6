export {AttachmentRow} from './AttachmentRow';
export {FilePicker} from './FilePicker';
export {downloadAndTell} from './downloadAndTell';
export {FileViewer} from './FileViewer';
export {GetReadableSize} from './GetReadableSize';
export {picked} from './picked';
export {saveAndShow} from './saveAndShow';
