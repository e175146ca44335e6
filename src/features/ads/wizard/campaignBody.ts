import {type AdGroup, type Campaign} from '@/kits/ads';
import {campaignDurationDateFormat, readDate} from '../shared/dates';
import {readAmount} from '../shared/readAmount';
import {type CampaignDraft} from './records';

export const isDraftCampaign = ({saved}: CampaignDraft): boolean =>
  !saved || saved.campaignInfo.status === 'DRAFT';

export const listingIdsOf = ({adGroups}: CampaignDraft): string[] =>
  (adGroups ?? []).flatMap(({listingIds}) => listingIds);

/** Listings that are advertised already stay in their campaign. */
export const getNonRemovableCampaignListingIds = (draft: CampaignDraft): string[] =>
  isDraftCampaign(draft)
    ? []
    : (draft.saved?.adGroups ?? []).flatMap(({listingBanners}) =>
        (listingBanners ?? []).map(({listingId}) => listingId),
      );

/** A campaign that bids by itself has one budget, spent as its returns allow. */
export const budgetRules = ({costModel, budgetType, pacing}: CampaignDraft) =>
  costModel === 'ROI'
    ? ({budgetType: 'TOTAL_BUDGET', pacing: 'NONE'} as const)
    : {budgetType, pacing};

/** Names may be the same; the server's ids and the kinds of product are not. */
export const keyOf = ({id, commodityId}: AdGroup, position: number): string =>
  String(id || commodityId || position);

/** The server writes a kind of product as a number or as a text. */
export const isSameKind = (one: AdGroup, other: AdGroup): boolean =>
  String(one.commodityId) === String(other.commodityId);

const formatDate = (date?: Date) => date && readDate(date).format(campaignDurationDateFormat);

/** What the server is sent to create or change the campaign. */
export function getCampaignReqBody(draft: CampaignDraft) {
  const {name, costModel, startDate, endDate, budget, adGroups} = draft;
  return {
    type: 'PLA',
    campaignInfo: {
      name,
      type: 'PLA',
      ...budgetRules(draft),
      budget: readAmount(budget),
      costModel,
      listings: {manual: listingIdsOf(draft)},
      startDate: formatDate(startDate),
      endDate: formatDate(endDate),
      tillBudgetEnds: !endDate,
    },
    adGroups: adGroups?.map(adGroup => ({
      id: adGroup.id || undefined,
      name: adGroup.name,
      budget: adGroup.budget,
      commodityId: String(adGroup.commodityId),
      cost: adGroup.cost,
      costModel,
      excludedKeyword: adGroup.excludeKeywords,
      listingRequests: adGroup.listingIds.map(listingId => ({listingId})),
      costVariation: costModel === 'CPC' ? {placements: adGroup.placements} : undefined,
    })),
  };
}

/** The ad groups of a reply as the wizard holds them. */
export const adGroupsOf = ({adGroups}: Campaign): AdGroup[] | undefined =>
  adGroups?.map(({id, name, commodityId, budget, cost, excludeKeywords, ...saved}) => ({
    id: id ?? undefined,
    name: name ?? '',
    commodityId: Number(commodityId),
    budget,
    cost,
    excludeKeywords,
    listingIds: (saved.listingBanners ?? []).map(({listingId}) => listingId),
    placements: saved.costVariation?.placements,
  }));

/** What the seller has left half-written. On the phone a moment is a text. */
export const resumedDraft = (kept: CampaignDraft, saved = kept.saved): CampaignDraft => ({
  ...newDraft(),
  ...kept,
  saved,
  startDate: kept.startDate ? new Date(kept.startDate) : new Date(),
  endDate: kept.endDate && new Date(kept.endDate),
});

export const newDraft = (adGroups?: AdGroup[]): CampaignDraft => ({
  wizard: `${Date.now()}/${Math.random()}`,
  name: '',
  costModel: 'CPC',
  startDate: new Date(),
  budgetType: 'TOTAL_BUDGET',
  budget: '1000',
  pacing: 'NONE',
  adGroups,
});

/** A campaign of the server's, to be changed. */
export function draftOf(saved: Campaign): CampaignDraft {
  const info = saved.campaignInfo;
  const usual = newDraft();
  const budget = info.budget ?? 0;
  const paid = info.grossBudget ?? 0;
  return {
    ...usual,
    saved,
    name: info.name ?? '',
    costModel: info.costModel ?? 'ROI',
    startDate: info.startDate ? readDate(info.startDate).toDate() : usual.startDate,
    endDate: info.endDate && !info.tillBudgetEnds ? readDate(info.endDate).toDate() : undefined,
    budgetType: info.budgetType ?? usual.budgetType,
    // A new budget whose payment was refused is higher than what was paid.
    budget: String(Math.max(budget, paid)),
    pacing: info.pacing ?? usual.pacing,
    adGroups: adGroupsOf(saved) ?? [],
  };
}
