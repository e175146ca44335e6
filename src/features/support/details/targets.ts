import {registerPage} from '@/runtime/analytics';

export const tracker = registerPage('Support', 'Ticket_Details');

export const targets = {
  TICKET_ID: 'Ticket_ID',
  THREAD: 'Thread',
  THREAD_ATTACHMENT: 'Thread_Attachment',
  REOPEN: 'Reopen',
  REPLY_ATTACH_FILE: 'Reply_Attach_File',
  REPLY_ATTACH_DOCUMENT_SUCCESSFUL: 'Reply_Attach_Document_Successful',
  REPLY_ATTACH_DOCUMENT_FAILED: 'Reply_Attach_Document_Failed',
};
