/** How far the seller's answer to a question has come. A bookmarked question can be anywhere. */
const BUYER_QNS_STATUS = ['ASSIGNED', 'IN_REVIEW', 'APPROVED', 'REJECTED', 'BOOKMARK'] as const;

export type BuyerQnsStatus = (typeof BUYER_QNS_STATUS)[number];

/** Servers also say "in progress" for what is in review. Of any other name the app knows nothing. */
export const toBuyerQnsStatus = (name?: string): BuyerQnsStatus | undefined =>
  name === 'IN_PROGRESS' ? 'IN_REVIEW' : BUYER_QNS_STATUS.find(known => known === name);

const messages: Partial<Record<BuyerQnsStatus, string>> = {
  IN_REVIEW: 'Answer submitted, It takes upto 8 hours to approve or reject it.',
  APPROVED: 'Answer approved, It is live on the consumer app',
  REJECTED: 'Answer rejected.',
};

/** What the seller reads below the answer; nothing while there is none. */
export const getStatusMessage = (status: BuyerQnsStatus, reason?: string | null): string =>
  status === 'REJECTED' && reason ? `Answer rejected because ${reason}.` : (messages[status] ?? '');
