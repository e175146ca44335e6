export {IssueFieldFrame} from './IssueFieldFrame';
export {
  filesIn,
  isDrawn,
  type IssueFormField,
  type IssueValue,
  type IssueValues,
  takesFiles,
} from './issueFields';
export {IssueInput} from './IssueInput';
export {type IssueForm, useIssueForm} from './useIssueForm';
