import {registerPage} from '@/runtime/analytics';

export const targets = {
  THREAD_ATTACHMENT: 'Thread_Attachment',
  REPLY_ATTACH_FILE: 'Reply_Attach_File',
};

export const tracker = registerPage('TVG', 'Ticket_Details');
