/*
 * Pages through the tickets of a query; getSupportIssues has already worked out the total and
 * whether more follow, so the concatenator just reads them off each page.
 */
import {type SupportIssue} from '@/kits/conversation';
import {listMapConcatenator, usePaginationReq} from '@/runtime/net';
import {getSupportIssues} from './requests';

interface TicketPage {
  tickets: SupportIssue[];
  total: number;
  hasMore: boolean;
}

/** Joins the pages of every list of tickets. */
export const ticketLists = listMapConcatenator<TicketPage, SupportIssue>({
  getList: page => page.tickets,
  getItemId: ticket => ticket.issueId ?? '',
  getTotal: page => page.total,
  hasMore: page => page.hasMore,
});

export const useTickets = () => usePaginationReq(getSupportIssues, {concatenator: ticketLists});
