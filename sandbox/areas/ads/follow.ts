import dayjs from 'dayjs';
import {type Area, type SellerCall} from '../../area';
import {type Shop} from '../../market';
import {pageOf} from '../../paging';
import {stockOf} from '../../shop/listings';
import {pictureAddress} from '../../shop/pictures';
import {type Campaign, adGroupWith, campaignsOf, campaignWith, type Status} from './campaigns';
import {
  adGroupPerformance,
  adGroupTotals,
  campaignTotals,
  clickCost,
  listingProgress,
  listingTotals,
  progressOf,
  shopTotals,
} from './figures';
import {insightsOf, settle} from '../insights/records';
import {paidFor, payFor} from './wallet';

const PAGE = 10;

/** What the seller may do with something of a status; ad groups can't be edited by themselves. */
const allowedActions: Record<Status, string[]> = {
  SERVICEABLE: ['USER_PAUSE', 'EDIT', 'ABORT', 'DELETE'],
  EXHAUSTED: ['EDIT', 'ABORT', 'DELETE'],
  PAUSED: ['USER_RESUME', 'EDIT', 'ABORT', 'DELETE'],
  ABORTED: ['DELETE'],
  COMPLETED: ['DELETE'],
  DRAFT: ['EDIT', 'DELETE'],
};

const infoOf = (campaign: Campaign, shop: Shop) => ({
  id: campaign.id,
  name: campaign.name,
  type: 'PLA',
  status: campaign.status,
  costModel: campaign.costModel,
  budget: campaign.budget,
  // What a running campaign was paid for; its new budget may still wait for the money.
  grossBudget: campaign.status === 'DRAFT' ? campaign.budget : paidFor(shop, campaign),
  budgetType: campaign.budgetType,
  pacing: campaign.pacing,
  startDate: campaign.start.toISOString(),
  endDate: campaign.end?.toISOString() ?? null,
  tillBudgetEnds: !campaign.end,
  allowedActions: allowedActions[campaign.status],
});

const recordOf = (campaign: Campaign, shop: Shop) => ({
  campaignInfo: infoOf(campaign, shop),
  progress: progressOf(campaignTotals(campaign)),
});

/** A campaign as the wizard reads it. */
export const editableOf = (campaign: Campaign, shop: Shop) => ({
  campaignInfo: infoOf(campaign, shop),
  adGroups: campaign.adGroups.map(({listings, placements, ...adGroup}) => ({
    ...adGroup,
    listingBanners: listings.map(({listing}) => ({listingId: listing.id})),
    costVariation: placements.length ? {placements} : null,
  })),
});

interface Toggles {
  toggle_entities: {id: string; action: string; parent_id?: string}[];
}

const statusAfter: Record<string, Status> = {
  PAUSE: 'PAUSED',
  RESUME: 'SERVICEABLE',
  ABORT: 'ABORTED',
};

/** Each entity is told for itself whether the change went through. */
const toggling =
  (change: (call: SellerCall<Toggles>, entity: Toggles['toggle_entities'][number]) => boolean) =>
  (call: SellerCall<Toggles>) => ({
    toggle_entities: call.body.toggle_entities.map(entity => ({
      id: entity.id,
      success: change(call, entity),
    })),
  });

/** Sets the status that an action stands for; false for one that stands for none. */
function turn(part: {status: Status}, action: string): boolean {
  const status = statusAfter[action];
  if (!status) return false;
  part.status = status;
  return true;
}

/** What is advertised needs no advice to do so. */
function settleAdviceFor(shop: Shop, {adGroups}: Campaign): void {
  const advertised = adGroups.flatMap(({listings}) => listings.map(({listing}) => listing));
  for (const {id, kind, listing} of insightsOf(shop)) {
    if (kind === 'ads' && advertised.includes(listing)) settle(shop, id);
  }
}

const without = <Row>(rows: Row[], row: Row) => void rows.splice(rows.indexOf(row), 1);

/** Campaigns, their ad groups and listings, with what they have brought. */
export const follow: Area = {
  sellerRoutes: {
    'GET /pla/campaigns': ({shop, query: {pageNo, status, q = ''}}) => {
      const found = campaignsOf(shop).filter(
        campaign =>
          (!status || status.split(',').includes(campaign.status)) &&
          campaign.name.toLowerCase().includes(q.trim().toLowerCase()),
      );
      return {
        totalCount: found.length,
        campaignV2Responses: pageOf(found, pageNo, PAGE).rows.map(campaign =>
          recordOf(campaign, shop),
        ),
      };
    },

    'GET /pla/campaigns/performance': ({shop, query: {startDate, endDate}}) => ({
      sellerLevelMetric: progressOf(
        shopTotals(
          campaignsOf(shop),
          startDate ? dayjs(startDate) : undefined,
          endDate ? dayjs(endDate) : undefined,
        ),
      ),
    }),

    'GET /pla/campaigns/:id': ({shop, params}) => {
      const campaign = campaignWith(shop, params.id);
      return {
        ...recordOf(campaign, shop),
        adgroups: campaign.adGroups.map(adGroup => ({
          id: adGroup.id,
          name: adGroup.name,
          status: adGroup.status,
          costModel: campaign.costModel,
          budgetCap: adGroup.budget,
          progress: {ROI: progressOf(adGroupTotals(adGroup, campaign)).ROI},
        })),
      };
    },

    'GET /pla/adGroups/:id': ({shop, params}) => {
      const {campaign, adGroup} = adGroupWith(shop, params.id);
      return {
        serviceBannerGroup: {
          id: adGroup.id,
          name: adGroup.name,
          status: adGroup.status,
          costModel: campaign.costModel,
          budget: adGroup.budget ?? campaign.budget,
          cost: adGroup.cost,
          avgCpc: clickCost[campaign.costModel],
          allowedActions: allowedActions[adGroup.status],
        },
        adgroupPerformance: adGroupPerformance(adGroupTotals(adGroup, campaign)),
      };
    },

    'GET /pla/campaigns/:campaign/adGroups/:id/listings': ({shop, params, query, origin}) => {
      const {campaign, adGroup} = adGroupWith(shop, params.id);
      return {
        totalCount: String(adGroup.listings.length),
        listings: pageOf(adGroup.listings, query.pageNo, PAGE).rows.map(row => ({
          listing_id: row.listing.id,
          product_title: row.listing.product.title,
          image_url: pictureAddress(row.listing.product, origin),
          in_stock_quantity: String(stockOf(row.listing)),
          progress: listingProgress(listingTotals(row, campaign)),
        })),
      };
    },

    'POST /pla/CAMPAIGN/toggle': toggling(({shop}, {id, action}) => {
      const campaign = campaignWith(shop, id);
      if (action === 'COMMIT') {
        if (!payFor(shop, campaign)) return false;
        if (campaign.status !== 'PAUSED') campaign.status = 'SERVICEABLE';
        settleAdviceFor(shop, campaign);
        return true;
      }
      if (action !== 'DELETE') return turn(campaign, action);
      without(campaignsOf(shop), campaign);
      return true;
    }),

    'POST /pla/ADGROUP/toggle': toggling(({shop}, {id, action}) => {
      const {campaign, adGroup} = adGroupWith(shop, id);
      if (action !== 'DELETE') return turn(adGroup, action);
      without(campaign.adGroups, adGroup);
      return true;
    }),

    'POST /pla/LISTING/toggle': toggling(({shop}, {id, action, parent_id = ''}) => {
      const {adGroup} = adGroupWith(shop, parent_id);
      const row = adGroup.listings.find(({listing}) => listing.id === id);
      return !!row && turn(row, action);
    }),
  },
};
