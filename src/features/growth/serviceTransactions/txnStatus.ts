import {ISSUE_STATUS} from '@/ui/display';

interface TxnStatus {
  label: string;
  type: ISSUE_STATUS;
  /** What the seller can expect next. */
  note?: string;
}

const failed: TxnStatus = {
  label: 'Payment Failed',
  type: ISSUE_STATUS.FAILURE,
  note: 'Please check your bank/card statement. If any money is deducted, please reach out to your bank. It should get auto-refunded within 10 days.',
};

const TRANSACTION_STATUS: Partial<Record<string, TxnStatus>> = {
  SUCCESS: {
    label: 'Payment Successful',
    type: ISSUE_STATUS.SUCCESS,
    note: 'Invoice will be sent to your registered email-id within 10 days.',
  },
  FAILED: failed,
  FAILED_TIMEOUT: failed,
  PENDING: {
    label: 'Payment Pending',
    type: ISSUE_STATUS.INFO,
    note: 'Transaction status will update within 48 hours, please recheck after some time.',
  },
  INITIATED: {label: 'Payment Initiated', type: ISSUE_STATUS.INFO},
  ACCEPT_PAYMENT_DETAILS: {label: 'Accepted for Payment', type: ISSUE_STATUS.INFO},
};

export const getTxnStatus = (status: string): TxnStatus =>
  TRANSACTION_STATUS[status] ?? {label: status.toUpperCase(), type: ISSUE_STATUS.INFO};
