import {type SupportIssue} from '@/kits/conversation';
import {MakeRequest, type Optional, readReply} from '@/runtime/net';

const PAGE_SIZE = 10;

/** Days as "YYYY-MM-DD". */
export interface TicketsQuery {
  /** The group of tickets. */
  status: string;
  issueTypeId?: string;
  /** Statuses within the group, with commas between them. */
  ssstatus?: string;
  startDate?: string;
  endDate?: string;
}

type SupportTicketPage = Optional<{size: number; issueList: SupportIssue[]}>;

/** The server counts its pages from 0. */
export const getSupportIssues = async (page: number, query: TicketsQuery) =>
  readReply(
    await MakeRequest<SupportTicketPage>({
      path: 'support/issues',
      params: {...query, pageNo: page - 1, pageSize: PAGE_SIZE},
    }),
    ({size, issueList}) => ({
      total: size ?? 0,
      tickets: issueList ?? [],
      hasMore: page * PAGE_SIZE < (size ?? 0),
    }),
  );
