export const TRANSACTION_UNKNOWN = 'Transaction details not available.';
