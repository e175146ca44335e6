export {IncidentLine} from './IncidentLine';
export {askToRepeat, isIn, type Message, saidOnce, type Sending} from './message';
export {type IssueAttachment, type IssueThread, type SupportIssue} from './records';
export {ReplyBox} from './ReplyBox';
export {checkSupportFile, uploadToSupport} from './supportFiles';
export {ThreadView} from './ThreadView';
export {type Reply, type ReplyDraft, useReplyDraft} from './useReplyDraft';
