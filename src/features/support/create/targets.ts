import {registerPage} from '@/runtime/analytics';

export const issueTracker = registerPage('Support', 'Select_Issue');
export const subIssueTracker = registerPage('Support', 'Select_SubIssue');
export const draftTracker = registerPage('Support', 'Ticket_Draft');

export const targets = {
  ISSUE: 'Issue',
  SUBISSUE: 'SubIssue',
  SUBMIT: 'Submit',
  CLOSE: 'Close',
  UPLOAD_FILE_CLICK: 'Upload_File_Click',
  UPLOAD_FILE_SUCCESS: 'Upload_File_Success',
  UPLOAD_FILE_FAILURE: 'Upload_File_Failure',
};
