import dayjs, {type Dayjs} from 'dayjs';
import {type AdGroup, type AdListing, type Campaign, type CostModel} from './campaigns';

/** What ads have brought: plain sums, so that listings add up to their ad group, and so on. */
export interface Totals {
  views: number;
  clicks: number;
  units: number;
  /** Of the advertised product itself; the rest are others that the buyer took instead. */
  direct: number;
  revenue: number;
  spent: number;
}

const nothing: Totals = {views: 0, clicks: 0, units: 0, direct: 0, revenue: 0, spent: 0};

const sum = (parts: Totals[]): Totals =>
  parts.reduce(
    (total, part) => ({
      views: total.views + part.views,
      clicks: total.clicks + part.clicks,
      units: total.units + part.units,
      direct: total.direct + part.direct,
      revenue: total.revenue + part.revenue,
      spent: total.spent + part.spent,
    }),
    nothing,
  );

const cents = (amount: number) => Math.round(amount * 100) / 100;
const ratio = (part: number, whole: number) => (whole ? part / whole : 0);

/** What a click costs on average, in rupees. */
export const clickCost: Record<CostModel, number> = {CPC: 4.5, ROI: 3};

/** The same for a listing and a day, whenever it is asked. */
function dayOf({listing}: AdListing, day: number, costModel: CostModel): Totals {
  const {price, osn} = listing.product;
  const luck = (price * 7 + day * 31 + osn.charCodeAt(osn.length - 1) * 13) % 17;
  const clicks = 2 + (luck % 9);
  const units = luck % 5 === 0 ? 1 + (luck % 2) : 0;
  return {
    views: clicks * 22 + luck * 9,
    clicks,
    units,
    direct: luck % 2 ? 0 : units,
    revenue: units * price,
    spent: clicks * clickCost[costModel],
  };
}

/** The days on which it ran, within the asked ones. What began today has brought nothing yet. */
function daysOf({start, end, status}: Campaign, from?: Dayjs, to?: Dayjs): number[] {
  const now = dayjs();
  if (status === 'DRAFT' || !start.isBefore(now, 'day')) return [];
  const last = end?.isBefore(now) ? end : now;
  return Array.from({length: last.diff(start, 'day') + 1}, (_, day) => day).filter(day => {
    const date = start.add(day, 'day');
    return (!from || !date.isBefore(from, 'day')) && (!to || !date.isAfter(to, 'day'));
  });
}

export const listingTotals = (listing: AdListing, campaign: Campaign, from?: Dayjs, to?: Dayjs) =>
  sum(daysOf(campaign, from, to).map(day => dayOf(listing, day, campaign.costModel)));

export const adGroupTotals = (adGroup: AdGroup, campaign: Campaign, from?: Dayjs, to?: Dayjs) =>
  sum(adGroup.listings.map(listing => listingTotals(listing, campaign, from, to)));

export const campaignTotals = (campaign: Campaign, from?: Dayjs, to?: Dayjs) =>
  sum(campaign.adGroups.map(adGroup => adGroupTotals(adGroup, campaign, from, to)));

export const shopTotals = (campaigns: Campaign[], from?: Dayjs, to?: Dayjs) =>
  sum(campaigns.map(campaign => campaignTotals(campaign, from, to)));

/** As campaigns tell them. */
export const progressOf = ({views, clicks, units, revenue, spent}: Totals) => ({
  budget: cents(spent),
  ROI: ratio(revenue, spent),
  revenue: {amount: cents(revenue)},
  CVR: ratio(units, clicks),
  conversions: units,
  actions: clicks,
  AR: ratio(clicks, views),
  views,
});

/** As ad groups spell them. */
export function adGroupPerformance(totals: Totals) {
  const {ROI, CVR, AR, revenue, budget, ...counts} = progressOf(totals);
  return {...counts, roi: ROI, cvr: CVR, ar: AR, revenue: revenue.amount, cost: budget};
}

/** As listings spell them. */
export function listingProgress(totals: Totals) {
  const {ROI, CVR, AR, ...rest} = progressOf(totals);
  return {
    ...rest,
    ROI,
    roi: ROI,
    cvr: CVR,
    ar: AR,
    directconversions: totals.direct,
    indirectconversions: totals.units - totals.direct,
  };
}
