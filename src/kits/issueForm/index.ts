export {IssueFieldFrame} from './IssueFieldFrame';
export {
  isDrawn,
  type IssueFormField,
  type IssueValue,
  type IssueValues,
  takesFiles,
} from './issueFields';
export {IssueInput} from './IssueInput';
export {type IssueForm, useIssueForm} from './useIssueForm';
