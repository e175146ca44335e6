import {type ProductSummary} from './requests';

/** Whether the seller can sell a product, and what is missing. */
export interface Eligibility {
  message: string;
  look: 'none' | 'warn' | 'error' | 'success';
  /** What the seller can do about it. */
  action?: 'START SELLING' | 'APPLY FOR VERTICAL APPROVAL' | 'APPLY FOR BRAND APPROVAL';
}

const eligibilities: Readonly<Record<string, Eligibility | undefined>> = {
  APPROVED: {look: 'none', message: 'Sell this product', action: 'START SELLING'},
  DOCUMENT_REQUIRED: {look: 'warn', message: 'Documents required to sell in this category'},
  VERTICAL_APPROVAL_REQUIRED: {
    look: 'warn',
    message: 'Vertical Approval needed to sell in this category',
    action: 'APPLY FOR VERTICAL APPROVAL',
  },
  BRAND_APPROVAL_REQUIRED: {
    look: 'warn',
    message: 'Brand Approval required to sell this product',
    action: 'APPLY FOR BRAND APPROVAL',
  },
  VERTICAL_APPROVAL_PENDING: {
    look: 'warn',
    message: 'Your request for Vertical approval is being processed',
  },
  BRAND_APPROVAL_PENDING: {
    look: 'warn',
    message: 'Your request for Brand approval is being processed',
  },
  VERTICAL_DISAPPROVED: {
    look: 'error',
    message: 'Your request for Vertical approval is rejected',
  },
  BRAND_DISAPPROVED: {look: 'error', message: 'Your request for Brand approval is rejected'},
};

/** Nothing where the server has not decided. */
export const eligibilityOf = ({
  already_selling,
  seller_eligibility,
}: ProductSummary): Eligibility | undefined =>
  already_selling
    ? {look: 'success', message: 'You are already selling this product'}
    : eligibilities[seller_eligibility ?? ''];
