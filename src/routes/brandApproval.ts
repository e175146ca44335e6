import {type Area} from './area';

export type BrandApprovalScreens = {
  BrandApprovalHome: object | undefined;
  BrandApprovalDetail: object | undefined;
};

/** Brands and categories that the seller has applied for. */
export const brandApproval: Area<BrandApprovalScreens> = {
  path: 'brand-approval',
  screens: {
    BrandApprovalHome: {title: 'Brand Approval', path: ''},
    BrandApprovalDetail: {title: 'Request', path: 'detail'},
  },
};
