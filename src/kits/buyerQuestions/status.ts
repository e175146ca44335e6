/** How far the seller's answer to a question has come, and what the seller reads below it then. */
const messages = {
  ASSIGNED: '',
  IN_REVIEW: 'Answer submitted, It takes upto 8 hours to approve or reject it.',
  APPROVED: 'Answer approved, It is live on the consumer app',
  REJECTED: 'Answer rejected.',
  /** A bookmarked question can be anywhere. */
  BOOKMARK: '',
};

export type BuyerQnsStatus = keyof typeof messages;

/** Links and servers may name others: the app knows no more. */
export const isBuyerQnsStatus = (status?: string): status is BuyerQnsStatus =>
  status !== undefined && Object.hasOwn(messages, status);

/** Empty while there is no answer. */
export const getStatusMessage = (status: BuyerQnsStatus, reason?: string | null): string =>
  status === 'REJECTED' && reason ? `Answer rejected because ${reason}.` : messages[status];
