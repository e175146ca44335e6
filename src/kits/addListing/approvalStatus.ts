import {MakeRequest, type Optional} from '@/runtime/net';

/** Whether a seller may sell in a vertical, or a brand there; the reasons are written for the seller. */
type ApprovalStatus = Optional<{approval_status: string; reason_code: string[]}>;

export const fetchApprovalStatus = (what: {vertical?: string; brand?: string}) =>
  MakeRequest<ApprovalStatus>({path: 'listings/approval-status', params: what});
