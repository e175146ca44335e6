import {
  type IssueAttachment,
  type Reply,
  saidOnce,
  type Sending,
  type SupportIssue,
} from '@/kits/conversation';
import {apiPath, dataOf, MakeRequest, readReply} from '@/runtime/net';
import {downloadAndTell} from '@/ui/files';
import {readMoment} from '@/ui/format';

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

export const submitReply = (issueId: string, body: Reply, sending?: Sending) =>
  MakeRequest({
    method: 'put',
    path: apiPath`support/issues/${issueId}`,
    body,
    changes: 'tickets',
    once: saidOnce(issueId, body, async () => dataOf(await getSupportIssue(issueId)), sending),
  });

/** Saves a file of the ticket. */
export const downloadAttachment = (issueId: string, {id, fileName, name}: IssueAttachment) =>
  downloadAndTell({
    url: apiPath`support/issues/${issueId}/attachments/${id ?? ''}/fileName/${fileName ?? ''}`,
    name: name ?? fileName ?? '',
  });
