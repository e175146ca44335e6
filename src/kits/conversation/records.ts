import {type Optional} from '@/runtime/net';

/** A file that support keeps. */
export type IssueAttachment = Optional<{
  id: string | number;
  fileName: string;
  /** How it is called for people, where that differs. */
  name: string;
  /** In bytes. */
  size: number;
  createdDate: string;
}>;

/** A message to support, or from there. */
export type IssueThread = Optional<{
  text: string;
  /** "TEXT_PLAIN", or else HTML. */
  contentType: string;
  /** Whoever is not the "SELLER" is support. */
  createdBy: string;
  createdDate: string;
  attachments: IssueAttachment[];
}>;

/** What support and the seller have to settle: a ticket, or the talk about a claim. */
export type SupportIssue = Optional<{
  issueId: string;
  referenceNumber: string;
  subject: string;
  displayStatus: string;
  createdDate: string;
  lastUpdatedDate: string;
  resolvedDate: string;
  category: Optional<{issueType: string; subCategory: Optional<{issueType: string}>}>;
  threads: IssueThread[];
  /** Every file, whichever message it came with. */
  attachments: IssueAttachment[];
  additionalFields: Optional<{name: string; value: unknown}>[];
  /** What the seller may do now. */
  actionsAllowed: Optional<{REPLY: boolean; REOPEN: boolean; TAKE_SURVEY: boolean}>;
  questionnaireId: string | number;
  surveyId: string | number;
}>;
