import {ISSUE_STATUS} from '@/ui/display';
import {type QCStatus} from '../shared/requests';

interface RequestState {
  badge: ISSUE_STATUS;
  /** What the seller can do about it. */
  action?: string;
}

const states: Record<QCStatus, RequestState> = {
  DRAFT: {badge: ISSUE_STATUS.WARN, action: 'CONTINUE'},
  QC_IN_PROGRESS: {badge: ISSUE_STATUS.WARN},
  QC_PASSED: {badge: ISSUE_STATUS.SUCCESS, action: 'VIEW'},
  QC_FAILED: {badge: ISSUE_STATUS.FAILURE, action: 'FIX ERRORS'},
  ERRORED: {badge: ISSUE_STATUS.FAILURE, action: 'FIX ERRORS'},
};

export const stateOf = (status?: string | null): RequestState =>
  states[status as QCStatus] ?? {badge: ISSUE_STATUS.INFO};
