export {escapeHtml} from './escapeHtml';
export {type IssueAttachment, type IssueThread, type SupportIssue} from './records';
export {ReplyBox} from './ReplyBox';
export {checkSupportFile, uploadToSupport} from './supportFiles';
export {ThreadView} from './ThreadView';
export {Warning} from './Warning';
