import {type AdGroupListing, type Campaign, type CostModel} from '@/kits/ads';
import {apiPath, listMapConcatenator, MakeRequest, type Optional} from '@/runtime/net';

export const fetchCampaignDetails = (id: string) =>
  MakeRequest<Campaign>({path: apiPath`pla/campaigns/${id}`});

/** Its figures have names of their own. */
type AdGroupDetails = Optional<{
  serviceBannerGroup: {id: string} & Optional<{
    name: string;
    status: string;
    costModel: CostModel;
    budget: number;
    /** A bid in rupees, or the return that is expected. */
    cost: number;
    avgCpc: number;
    allowedActions: string[];
  }>;
  adgroupPerformance: Optional<{
    roi: number;
    revenue: number;
    cost: number;
    cvr: number;
    conversions: number;
    actions: number;
    ar: number;
    views: number;
  }>;
}>;

export const fetchAdGroupDetails = (id: string) =>
  MakeRequest<AdGroupDetails>({path: apiPath`pla/adGroups/${id}`});

type ListingsPage = Optional<{
  totalCount: number | string;
  listings: AdGroupListing[];
}>;

export const fetchAdGroupListings = (
  pageNo: number,
  {campaignId, adGroupId}: {campaignId: string; adGroupId: string},
) =>
  MakeRequest<ListingsPage>({
    path: apiPath`pla/campaigns/${campaignId}/adGroups/${adGroupId}/listings`,
    params: {pageNo},
  });

export const adGroupListings = {
  concatenator: listMapConcatenator({
    getList: (page: ListingsPage) => page.listings,
    getItemId: (listing: AdGroupListing) => listing.listing_id,
    getTotal: ({totalCount}) => (totalCount == null ? undefined : Number(totalCount)),
    pageSize: 10,
  }),
};
