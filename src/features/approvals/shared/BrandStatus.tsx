import {ISSUE_STATUS, StatusBadge} from '@/ui/display';

const badgeTypes: Partial<Record<string, ISSUE_STATUS>> = {
  'In Processing': ISSUE_STATUS.WARN,
  Approved: ISSUE_STATUS.SUCCESS,
  Disapproved: ISSUE_STATUS.FAILURE,
  Expired: ISSUE_STATUS.FAILURE,
};

export const BrandStatus = ({status}: {status: string}) => (
  <StatusBadge type={badgeTypes[status] ?? ISSUE_STATUS.INFO}>{status}</StatusBadge>
);
