import {ISSUE_STATUS} from '@/ui/display';

/** In the order in which lists offer them. */
const statuses = [
  {status: 'DRAFT', label: 'Draft', type: ISSUE_STATUS.INFO},
  {status: 'SERVICEABLE', label: 'Live', type: ISSUE_STATUS.SUCCESS},
  {status: 'EXHAUSTED', label: 'Budget Completed', type: ISSUE_STATUS.FAILURE},
  {status: 'PAUSED', label: 'Paused', type: ISSUE_STATUS.WARN},
  {status: 'ABORTED', label: 'Aborted', type: ISSUE_STATUS.FAILURE},
  {status: 'COMPLETED', label: 'Completed', type: ISSUE_STATUS.INFO},
] as const;

export type CampaignStatus = (typeof statuses)[number]['status'];

/** A status that this app doesn't know yet is shown as the server names it. */
export const describeStatus = (status?: string | null) =>
  statuses.find(known => known.status === status) ?? {label: status};

/** The first one shows campaigns of every status. */
export const statusFilters = [{status: undefined, label: 'All'}, ...statuses] as const;
