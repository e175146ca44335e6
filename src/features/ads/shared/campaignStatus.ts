import {type CampaignStatus} from '@/kits/ads';
import {ISSUE_STATUS} from '@/ui/display';

/** In the order in which lists offer them. */
const statuses: Record<CampaignStatus, {label: string; type: ISSUE_STATUS}> = {
  DRAFT: {label: 'Draft', type: ISSUE_STATUS.INFO},
  SERVICEABLE: {label: 'Live', type: ISSUE_STATUS.SUCCESS},
  EXHAUSTED: {label: 'Budget Completed', type: ISSUE_STATUS.FAILURE},
  PAUSED: {label: 'Paused', type: ISSUE_STATUS.WARN},
  ABORTED: {label: 'Aborted', type: ISSUE_STATUS.FAILURE},
  COMPLETED: {label: 'Completed', type: ISSUE_STATUS.INFO},
};

const isKnown = (status: string): status is CampaignStatus => Object.hasOwn(statuses, status);

/** A status that this app doesn't know yet is shown as the server names it. */
export const describeStatus = (status?: string | null) =>
  status && isKnown(status) ? statuses[status] : {label: status ?? '', type: ISSUE_STATUS.INFO};

interface StatusFilter {
  label: string;
  /** Missing: campaigns of every status. */
  status?: CampaignStatus;
}

export const statusFilters: readonly StatusFilter[] = [
  {label: 'All'},
  ...Object.entries(statuses).map(([status, {label}]) => ({
    label,
    status: status as CampaignStatus,
  })),
];
