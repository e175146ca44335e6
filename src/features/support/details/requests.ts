import {type IssueAttachment, type SupportIssue} from '@/kits/conversation';
import {downloadFile} from '@/runtime/files';
import {apiPath, MakeRequest, readReply} from '@/runtime/net';
import {readMoment} from '@/ui/dates';

const writtenAt = ({createdDate}: {createdDate?: string | null}) =>
  readMoment(createdDate).valueOf() || 0;

/** The ticket with its messages as they were written, the first one first. */
export const getSupportIssue = async (issueId: string) =>
  readReply(
    await MakeRequest<SupportIssue>({path: apiPath`support/issues/${issueId}`}),
    ticket => ({
      ...ticket,
      threads: [...(ticket.threads ?? [])].sort((one, other) => writtenAt(one) - writtenAt(other)),
    }),
  );

export interface Reply {
  thread: {text: string; createdBy: 'SELLER'; contentType: 'TEXT_HTML'};
  attachments: {fileName: string; fileUploadUrl: string; size: number}[];
}

/** Sent once: if only the answer got lost, a second try would write the message twice. */
export const submitReply = (issueId: string, body: Reply) =>
  MakeRequest({method: 'put', path: apiPath`support/issues/${issueId}`, body, retry: false});

/** Saves a file of the ticket and opens it; resolves false when that fails. */
export const downloadAttachment = (issueId: string, {id, fileName, name}: IssueAttachment) =>
  downloadFile(
    apiPath`support/issues/${issueId}/attachments/${id ?? ''}/fileName/${fileName ?? ''}`,
    name ?? fileName ?? '',
    {},
    true,
  );
