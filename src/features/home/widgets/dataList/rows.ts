/** How a row looks, and whether it reacts to a tap. */
export type ContentType = 'alert' | 'info' | 'text' | 'header';

export interface DataListRow {
  /** The server may send a kind that this version does not know: it looks like "text". */
  type: ContentType | (string & {});
  title: string | null;
  /** A short text at the end of the row. */
  secondaryData?: string | null;
  /** That text says what a tap does, so the row needs no chevron. */
  secondaryDataPressable?: boolean;
  ctaLink?: string | null;
  /** For the reports: the kind of the action. */
  ctaAction?: string | null;
  /** Shown when a row without a link is tapped. */
  unavailabilityMessage?: string | null;
  /** A tap copies this text and opens nothing. */
  copyToClipBoard?: string | null;
  copySuccessText?: string | null;
}

/** Rows of the sheet, under a heading if they have one. */
export interface DataListGroup {
  heading?: string;
  rows: readonly DataListRow[];
}
