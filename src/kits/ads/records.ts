import {type Optional} from '@/runtime/net';

/** "ROI": the marketplace bids so that each ad group earns the return it is set. */
export type CostModel = 'CPC' | 'ROI';

export type CampaignBudgetType = 'TOTAL_BUDGET' | 'DAILY_BUDGET';

/** "EVEN" spreads the budget over the days of the campaign. */
export type CampaignPacing = 'EVEN' | 'NONE';

/** What ads have brought so far. Amounts in rupees; rates are fractions of one. */
type Progress = Optional<{
  /** What was spent. */
  budget: number;
  ROI: number;
  revenue: Optional<{amount: number}>;
  CVR: number;
  conversions: number;
  actions: number;
  AR: number;
  views: number;
}>;

/** An ad group as the details of its campaign sum it up. */
export interface AdGroupSummary extends Optional<{
  name: string;
  status: string;
  costModel: string;
  /** Missing or 0: the campaign's budget is the limit. */
  budgetCap: number;
  progress: Optional<{ROI: number}>;
}> {
  id: string;
}

export interface PlacementBid {
  type: string;
  /** By how much the bid differs from the base bid there. */
  percentage?: number | null;
  absoluteCost?: number | null;
}

/** An ad group as the server keeps it for editing. */
type SavedAdGroup = Optional<{
  id: string;
  name: string;
  commodityId: string | number;
  budget: number;
  cost: number;
  excludeKeywords: string[];
  listingBanners: {listingId: string}[];
  costVariation: Optional<{placements: PlacementBid[]}>;
}>;

export interface Campaign {
  campaignInfo: {id: string} & Optional<{
    name: string;
    status: string;
    costModel: CostModel;
    budget: number;
    /** With what earlier budgets have already taken from the wallet. */
    grossBudget: number;
    budgetType: CampaignBudgetType;
    startDate: string | number;
    endDate: string | number;
    tillBudgetEnds: boolean;
    pacing: CampaignPacing;
    /** By the server's names. */
    allowedActions: string[];
  }>;
  progress?: Progress | null;
  /** Of the details. */
  adgroups?: AdGroupSummary[] | null;
  /** For editing. */
  adGroups?: SavedAdGroup[] | null;
}

/** An ad group while a campaign is made or changed. */
export interface AdGroup {
  /** Missing until it is saved. */
  id?: string | null;
  name: string;
  /** The kind of product that its listings have in common. */
  commodityId: number | string;
  listingIds: string[];
  /** The bid for a click in rupees, or the return that is expected. */
  cost?: number | null;
  /** Without one, the campaign's budget is the limit. */
  budget?: number | null;
  /** Searches in which the ads are not shown. */
  excludeKeywords?: string[] | null;
  placements?: PlacementBid[] | null;
}

/** One advertised listing. */
export interface AdGroupListing extends Optional<{
  product_title: string;
  image_url: string;
  in_stock_quantity: number | string;
  progress: Optional<{
    ROI: number;
    roi: number;
    revenue: Optional<{amount: number}>;
    budget: number;
    cvr: number;
    conversions: number;
    actions: number;
    ar: number;
    views: number;
    /** Sold of the advertised product itself. */
    directconversions: number;
    /** Sold of others, to buyers who came by the ad. */
    indirectconversions: number;
  }>;
}> {
  listing_id: string;
}

export type WalletFundSource = 'FREE_CREDIT' | 'NET_BANKING' | 'COD';

export type AdsWalletBalance = Optional<{
  available_amount: number;
  wallet_items: Optional<{fund_source: string; available_amount: number}>[];
}>;

export type WalletTransaction = Optional<{
  /** What the seller knows it by. */
  transactionDisplayId: string;
  transactionDate: string | number;
  /** Without a sign. */
  totalAmount: number | string;
  operationType: string;
  /** JSON about the campaign that was paid for. */
  refHash: string;
  txnSplit: Optional<{compartmentType: string; expiryDate: string | number}>[];
  transactionId: string;
}>;
