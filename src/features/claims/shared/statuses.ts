/** The claims of a seller, by how far they have come. */
export const sellerBuckets = {
  ALL: 'All Claims',
  PROCESSING: 'In Processing',
  SELLER_PENDING: 'Awaiting Seller Response',
  AUTO_CLOSE: 'Closed- No Response',
  APPROVED: 'Approved',
  REJECTED: 'Not Approved',
};

/** The claims that the marketplace makes by itself, by where it lost something. */
export const autoBuckets = {
  SL_CLAIMS: 'OFS Order Claims',
  SHIPMENT_LOST_CLAIMS: 'Shipment Lost',
  WAREHOUSE_CLAIMS: 'OFS Inventory Claims',
};

export type Bucket = keyof typeof sellerBuckets | keyof typeof autoBuckets;

const labels: Record<string, string> = {...sellerBuckets, ...autoBuckets};

/** A status that this app doesn't know yet stands for itself. */
export const labelOf = (status: string): string => labels[status] ?? status;

/** Until a claim is decided, its amount is no more than a guess. */
export const isUndecided = (status?: string | null): boolean =>
  status === 'PROCESSING' || status === 'SELLER_PENDING';
