export {type IssueAttachment, type IssueThread} from './records';
export {ReplyBox} from './ReplyBox';
export {escapeHtml, extractTextFromHTML, stripTags} from './texts';
export {ThreadView} from './ThreadView';
export {Warning} from './Warning';
