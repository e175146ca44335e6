import {listMapConcatenator, MakeRequest} from '@/runtime/net';
import {type ApprovalRequest} from '../shared/approvalRequest';

const PAGE_SIZE = 10;

interface ApprovalRequestPage {
  approvalRequests?: ApprovalRequest[] | null;
  /** How many there are on this page; after a full one there may be another. */
  pageSize?: number | null;
}

export const fetchStatuses = () =>
  MakeRequest<{status?: {key: string; value: string}[] | null}>({path: 'regulations/filter'});

/** `approvalStatus`: the key of one; without it, requests in any. */
export const fetchRequests = (pageNumber: number, query: {approvalStatus?: string}) =>
  MakeRequest<ApprovalRequestPage>({
    path: 'regulations/approval_requests',
    params: {...query, pageNumber, pageSize: PAGE_SIZE},
  });

export const concatenator = listMapConcatenator<ApprovalRequestPage, ApprovalRequest>({
  getList: page => page.approvalRequests,
  getItemId: request => request.requestId,
  hasMore: page => (page.pageSize ?? 0) >= PAGE_SIZE,
});
