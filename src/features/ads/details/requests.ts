import {type AdGroupListing, type Campaign, type CostModel} from '@/kits/ads';
import {
  apiPath,
  dataOf,
  isGone,
  listMapConcatenator,
  MakeRequest,
  type Optional,
  readWith,
} from '@/runtime/net';
import {type StatusAction, toggle} from '../shared/toggle';

export const fetchCampaignDetails = async (id: string) =>
  readWith(await MakeRequest<Campaign>({path: apiPath`pla/campaigns/${id}`}), 'campaignInfo');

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

export const joinListings = listMapConcatenator({
  getList: (page: ListingsPage) => page.listings,
  getItemId: (listing: AdGroupListing) => listing.listing_id,
  getTotal: ({totalCount}) => (totalCount == null ? undefined : Number(totalCount)),
  pageSize: 10,
});

const statusAfter = {PAUSE: 'PAUSED', RESUME: 'SERVICEABLE', ABORT: 'ABORTED'};

/** The button in the same place. */
const turned: Record<string, string | undefined> = {
  USER_PAUSE: 'USER_RESUME',
  USER_RESUME: 'USER_PAUSE',
};

/** A record that has taken the change. On a slow line it takes long until the server tells it. */
export const withChange = <Item extends Optional<{status: string; allowedActions: string[]}>>(
  item: Item,
  change: keyof typeof statusAfter,
): Item => ({
  ...item,
  status: statusAfter[change],
  allowedActions:
    change === 'ABORT' ? [] : item.allowedActions?.map(action => turned[action] ?? action),
});

export const changeCampaign = (id: string, action: StatusAction) =>
  toggle('CAMPAIGN', {id, action}, async () => {
    const campaign = await fetchCampaignDetails(id);
    if (action === 'DELETE') return isGone(campaign);
    return dataOf(campaign).campaignInfo.status === statusAfter[action];
  });

export const changeAdGroup = (campaignId: string, id: string, action: StatusAction) =>
  toggle('ADGROUP', {id, parentId: campaignId, action}, async () => {
    const adGroup = await fetchAdGroupDetails(id);
    if (action === 'DELETE') return isGone(adGroup);
    return dataOf(adGroup).serviceBannerGroup?.status === statusAfter[action];
  });

export const changeListing = (adGroupId: string, id: string, action: 'PAUSE' | 'RESUME') =>
  toggle('LISTING', {id, parentId: adGroupId, action});
