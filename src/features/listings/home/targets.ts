import {registerPage} from '@/runtime/analytics';

export const page = 'L0';

export const tracker = registerPage('Listings', page);

export const targets = {
  SEARCH: 'Search',
  RECOMMENDATION: 'Recommendation',
  TABS: {'On store': 'My_Listings_Tab', 'Off store': 'In_Progress_Tab'},
} as const;

/** By the status that a tile stands for. */
export const statusTargets: Readonly<Record<string, string | undefined>> = {
  ACTIVE: 'Listing Status_Active',
  INACTIVE: 'Listing Status_Inactive',
  INACTIVATED_BY_ORVANTA: 'Listing Status_Blocked',
  ARCHIVED: 'Listing Status_Archived',
  READY_FOR_ACTIVATION: 'Listing Status_Ready for Activation',
  QC_PASSED: 'Listing Status_QCpassed',
  QC_FAILED: 'Listing Status_QCfailed',
  QC_IN_PROGRESS: 'Listing Status_QCInprogress',
  DRAFT: 'Listing Status_Draft',
  ERRORED: 'Listing Status_Error',
};
