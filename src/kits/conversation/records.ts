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
  id: string;
  text: string;
  contentType: 'TEXT_HTML' | 'TEXT_PLAIN';
  /** Whoever is not the "SELLER" is support. */
  createdBy: string;
  createdDate: string;
  attachments: IssueAttachment[];
}>;
