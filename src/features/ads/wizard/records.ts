import {
  type AdGroup,
  type Campaign,
  type CampaignBudgetType,
  type CampaignPacing,
  type CostModel,
} from '@/kits/ads';
import {type Optional} from '@/runtime/net';

/** A campaign while the seller makes or changes it. */
export interface CampaignDraft {
  /** By which its wizard is known, also after a new start of the app: a late answer belongs to no other. */
  wizard: string;
  /** As the server has it; missing until the first step is done. */
  saved?: Campaign;
  /** What was sent since without a yes, each as text to compare: the server may have it all the same. */
  sent?: readonly string[];
  name: string;
  costModel: CostModel;
  startDate: Date;
  /** Without one it runs until its budget is spent. */
  endDate?: Date;
  budgetType: CampaignBudgetType;
  /** In rupees, as typed. */
  budget: string;
  pacing: CampaignPacing;
  /** Missing until listings were chosen. */
  adGroups?: AdGroup[];
}

/** Where ads are shown. */
export interface Placement {
  type: string;
  title?: string | null;
  detail?: string | null;
}

/** What a kind of product costs to advertise. */
export interface AdGroupPriceInfo extends Optional<{
  pricingInfo: Optional<{indicativePrice: number; ceilingPrice: number}>;
  roiInfo: Optional<{defaultRoi: number; maxRoi: number}>;
}> {
  commodityId: string | number;
}

/** By the kind of product. */
export type Prices = Readonly<Partial<Record<string, AdGroupPriceInfo>>>;
