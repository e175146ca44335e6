/*
 * Lists the help center and the ticket screens with their parameters, titles and lazily imported
 * modules. Only the help center and the ticket home carry a path; the screens that need data
 * require it in their type. The types also trace the way to a new ticket: an issue is passed to
 * the choice of a sub-issue, and the draft receives both.
 */
import {type SupportIssue} from '@/kits/conversation';
import {type Area} from './area';

/** What a ticket can be about, as support names it. */
export interface IssueTypeEntry {
  /**
   * May be a string or a number, so 7 and "7" are different ids under `===`.
   */
  id: string | number;
  issueType: string;
}

export type SupportScreens = {
  HelpCenter: undefined;
  SupportHome: undefined;
  /** `status`: the group of tickets. */
  SupportTicketList: {status: string};
  SupportSearch: undefined;
  /**
   * Just the id is required, so a caller that holds a full `SupportIssue` can pass that variable
   * as it is.
   */
  SupportTicketDetails: {ticket: Pick<SupportIssue, 'issueId'>};
  /**
   * The fields sit one level down, under `props`, and a caller has to wrap them.
   */
  SupportTicketFeedback: {props: Pick<SupportIssue, 'questionnaireId' | 'surveyId' | 'issueId'>};
  SupportSelectIssue: undefined;
  SupportSelectSubIssue: {issue: IssueTypeEntry};
  SupportTicketDraft: {issue: IssueTypeEntry; subIssue: IssueTypeEntry};
};

/** Help, and the tickets that ask for it. With bottom tabs the help center alone stands for all. */
export const support: Area<SupportScreens> = {
  shows: ['tickets'],
  path: 'support',
  screens: {
    HelpCenter: {
      title: 'Help Center',
      path: '',
      load: () => import('@/features/support/helpCenter/HelpCenterScreen'),
    },
    SupportHome: {
      title: 'My Tickets',
      path: 'SupportHome',
      load: () => import('@/features/support/home/SupportHomeScreen'),
    },
    SupportTicketList: {
      title: 'Tickets',
      load: () => import('@/features/support/list/TicketListScreen'),
    },
    SupportSearch: {
      title: 'Search Tickets',
      load: () => import('@/features/support/search/TicketSearchScreen'),
    },
    SupportTicketDetails: {
      title: 'Ticket',
      load: () => import('@/features/support/details/TicketDetailsScreen'),
    },
    SupportTicketFeedback: {
      title: 'Support Ticket Review',
      load: () => import('@/features/support/feedback/TicketFeedbackScreen'),
    },
    SupportSelectIssue: {
      title: 'Create New Ticket',
      load: () => import('@/features/support/create/SelectIssueScreen'),
    },
    SupportSelectSubIssue: {
      title: 'Create New Ticket',
      load: () => import('@/features/support/create/SelectSubIssueScreen'),
    },
    SupportTicketDraft: {
      title: 'Create New Ticket',
      load: () => import('@/features/support/create/TicketDraftScreen'),
    },
  },
};
