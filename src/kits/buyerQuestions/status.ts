/** How far the seller's answer to a question has come. A bookmarked question can be anywhere. */
const BUYER_QNS_STATUS = {
  ASSIGNED: 'ASSIGNED',
  IN_REVIEW: 'IN_REVIEW',
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  BOOKMARK: 'BOOKMARK',
} as const;

export type BuyerQnsStatus = keyof typeof BUYER_QNS_STATUS;

/** Links and servers may name others: the app knows no more. */
export const isBuyerQnsStatus = (status?: string): status is BuyerQnsStatus =>
  status !== undefined && Object.hasOwn(BUYER_QNS_STATUS, status);

/** What the seller reads below the answer; nothing while there is none. */
export function getStatusMessage(status: BuyerQnsStatus, reason?: string | null): string {
  switch (status) {
    case 'APPROVED':
      return 'Answer approved, It is live on the consumer app';
    case 'IN_REVIEW':
      return 'Answer submitted, It takes upto 8 hours to approve or reject it.';
    case 'REJECTED':
      return reason ? `Answer rejected because ${reason}.` : 'Answer rejected.';
    default:
      return '';
  }
}
