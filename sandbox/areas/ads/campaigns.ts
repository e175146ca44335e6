import dayjs, {type Dayjs} from 'dayjs';
import {Refusal} from '../../api';
import {remember, type Shop} from '../../market';
import {type Listing, listingsOf} from '../../shop/listings';
import {campaignTotals} from './figures';

export type Status = 'SERVICEABLE' | 'EXHAUSTED' | 'PAUSED' | 'ABORTED' | 'COMPLETED' | 'DRAFT';
export type CostModel = 'CPC' | 'ROI';

export interface PlacementBid {
  type: string;
  percentage: number;
  absoluteCost: number;
}

/** A listing in an ad group. */
export interface AdListing {
  listing: Listing;
  status: Status;
}

export interface AdGroup {
  id: string;
  name: string;
  commodityId: string;
  status: Status;
  /** In rupees; null for the campaign's own budget. */
  budget: number | null;
  /** A bid in rupees, or the return that is asked for. */
  cost: number;
  excludeKeywords: string[];
  placements: PlacementBid[];
  listings: AdListing[];
}

export interface Campaign {
  id: string;
  name: string;
  status: Status;
  costModel: CostModel;
  budgetType: 'TOTAL_BUDGET' | 'DAILY_BUDGET';
  budget: number;
  start: Dayjs;
  end: Dayjs | null;
  pacing: 'EVEN' | 'NONE';
  adGroups: AdGroup[];
}

/** Name, status, cost model, percent of the budget spent, days since the start, verticals advertised. */
const samples: [string, Status, CostModel, number, number, number][] = [
  ['Winter Bestsellers', 'SERVICEABLE', 'CPC', 70, 24, 2],
  ['Clearance Week', 'SERVICEABLE', 'ROI', 45, 12, 1],
  ['New Year Gifting', 'PAUSED', 'CPC', 60, 18, 2],
  ['Republic Day Teaser', 'DRAFT', 'CPC', 0, 0, 1],
  ['Diwali Lights', 'COMPLETED', 'CPC', 95, 60, 3],
  ['Weekend Boost', 'EXHAUSTED', 'CPC', 100, 9, 1],
  ['Brand Launch', 'ABORTED', 'ROI', 35, 35, 1],
  ['Slow Movers', 'SERVICEABLE', 'CPC', 65, 16, 1],
  ['Monsoon Offers', 'COMPLETED', 'ROI', 90, 85, 2],
  ['Hidden Gems', 'PAUSED', 'ROI', 50, 21, 1],
  ['Festive Hampers', 'COMPLETED', 'CPC', 100, 70, 2],
  ['Everyday Essentials', 'SERVICEABLE', 'CPC', 80, 30, 2],
  ['Weekend Boost 2', 'COMPLETED', 'CPC', 95, 45, 1],
];

/** A round sum of which that much has been spent, or all that has. */
function budgetOf(campaign: Campaign, percentSpent: number): number {
  if (!percentSpent) return 5000;
  const {spent} = campaignTotals(campaign);
  return percentSpent === 100 ? spent : Math.ceil((spent * 100) / percentSpent / 500) * 500;
}

export const placementCatalogue = [
  {type: 'HOMEPAGE', title: 'Homepage', detail: 'Ads on the first page that buyers see.'},
  {type: 'SEARCH_TOP', title: 'Top of search', detail: 'Ads above all that a search finds.'},
  {type: 'PRODUCT_PAGE', title: 'Product pages', detail: 'Ads beside similar products.'},
];

/** What a kind of product costs to advertise. */
export function pricesOf(commodityId: string) {
  const step = Number(commodityId) % 5;
  return {
    commodityId,
    pricingInfo: {indicativePrice: 4 + step, ceilingPrice: 40 + step * 5},
    roiInfo: {defaultRoi: 5 + step, maxRoi: 8 + step / 2},
  };
}

const verticals = (shop: Shop) => [
  ...new Set(listingsOf(shop).map(({product}) => product.vertical)),
];

/** Groups listings as the marketplace does: by the kind of product. */
export function groupsOf(shop: Shop, listings: Listing[]) {
  const known = verticals(shop);
  return [...new Set(listings.map(({product}) => product.vertical))].map(vertical => ({
    commodityId: String(701 + known.indexOf(vertical)),
    name: vertical.replaceAll('_', ' ').replace(/^./, letter => letter.toUpperCase()),
    listings: listings.filter(({product}) => product.vertical === vertical),
  }));
}

let lastId = 0;
const newId = (kind: string) => `${kind}${1000 + ++lastId}`;

/** What each of its kinds of product begins with. */
export const newAdGroup = (group: ReturnType<typeof groupsOf>[number]): AdGroup => {
  const cost = pricesOf(group.commodityId).pricingInfo.indicativePrice;
  return {
    id: newId('AG'),
    name: group.name,
    commodityId: group.commodityId,
    status: 'SERVICEABLE',
    budget: null,
    cost,
    excludeKeywords: [],
    placements: placementCatalogue.map(({type}) => ({type, percentage: 0, absoluteCost: cost})),
    listings: group.listings.map(listing => ({listing, status: 'SERVICEABLE'})),
  };
};

export const newCampaign = (): Campaign => ({
  id: newId('CMP'),
  name: '',
  status: 'DRAFT',
  costModel: 'CPC',
  budgetType: 'TOTAL_BUDGET',
  budget: 1000,
  start: dayjs(),
  end: null,
  pacing: 'NONE',
  adGroups: [],
});

export const campaignsOf = remember((shop: Shop): Campaign[] => {
  const groups = groupsOf(
    shop,
    listingsOf(shop).filter(({status}) => status === 'ACTIVE'),
  );
  if (groups.length === 0) return [];
  return samples.map(([name, status, costModel, percentSpent, days, count], index) => {
    const start = dayjs().startOf('day').subtract(days, 'day');
    const campaign: Campaign = {
      ...newCampaign(),
      name,
      status,
      costModel,
      budgetType: index % 6 === 5 ? 'DAILY_BUDGET' : 'TOTAL_BUDGET',
      start,
      end: status === 'COMPLETED' ? start.add(14, 'day') : null,
      adGroups: Array.from({length: count}, (_, place) => {
        const group = groups[(index * 2 + place) % groups.length];
        const adGroup = newAdGroup({...group, listings: group.listings.slice(0, 14)});
        const cost = pricesOf(group.commodityId).roiInfo.defaultRoi;
        return costModel === 'ROI' ? {...adGroup, cost, placements: []} : adGroup;
      }),
    };
    return {...campaign, budget: budgetOf(campaign, percentSpent)};
  });
});

export function campaignWith(shop: Shop, id: string): Campaign {
  const campaign = campaignsOf(shop).find(known => known.id === id);
  if (!campaign) throw new Refusal(404, {message: 'This campaign is no longer there'});
  return campaign;
}

/** An ad group and the campaign that it is part of. */
export function adGroupWith(shop: Shop, id: string) {
  for (const campaign of campaignsOf(shop)) {
    const adGroup = campaign.adGroups.find(known => known.id === id);
    if (adGroup) return {campaign, adGroup};
  }
  throw new Refusal(404, {message: 'This ad group is no longer there'});
}
