import {type Area} from './area';

export type BrandApprovalScreens = {
  /** `filter`: the status to begin with. */
  BrandApprovalHome: {filter?: string} | undefined;
  /** `request`: what the screen before has loaded already. */
  BrandApprovalDetail: {id?: string; request?: unknown} | undefined;
  BrandApprovalDetailsSearch: undefined;
};

/** Brands and categories that the seller has applied for. */
export const brandApproval: Area<BrandApprovalScreens> = {
  shows: ['approvals'],
  path: 'brand-approval',
  screens: {
    BrandApprovalHome: {
      title: 'Brand Approval',
      path: '',
      load: () => import('@/features/approvals/home/ApprovalsHomeScreen'),
    },
    BrandApprovalDetail: {
      title: 'Request',
      path: 'detail',
      load: () => import('@/features/approvals/request/ApprovalRequestScreen'),
    },
    BrandApprovalDetailsSearch: {
      title: 'Search Requests',
      load: () => import('@/features/approvals/search/RequestSearchScreen'),
    },
  },
};
