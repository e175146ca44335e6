import isEqual from 'fast-deep-equal';
import {type AdGroup, type CostModel} from '@/kits/ads';
import {rupees} from '@/ui/format';
import {readAmount} from '../shared/readAmount';
import {applyCostVariation, toPaisa} from '../wizard/bids';
import {isSameKind} from '../wizard/campaignBody';
import {type AdGroupPriceInfo} from '../wizard/records';

/** What the seller sets for an ad group, as typed. */
interface Values {
  baseBid: string;
  roi: string;
  budgetLimit: string;
  excludeKeywords: string;
}

export interface AdGroupForm extends Values {
  adGroup: AdGroup;
  /** By how many percent the bid differs, by the type of the placement. */
  placements: Readonly<Record<string, number>>;
  /** Names of fields and types of placements that were set here: the others pass as they came. */
  changed: readonly string[];
}

const textOf = (value: number | null | undefined) => String(value ?? 0);

export const formOf = (adGroup: AdGroup): AdGroupForm => ({
  adGroup,
  baseBid: textOf(adGroup.cost),
  roi: textOf(adGroup.cost),
  budgetLimit: textOf(adGroup.budget),
  excludeKeywords: (adGroup.excludeKeywords ?? []).join(','),
  placements: Object.fromEntries(
    (adGroup.placements ?? []).map(({type, percentage}) => [type, percentage ?? 0]),
  ),
  changed: [],
});

/** Whether the seller has set anything. */
export const isTouched = (form: AdGroupForm): boolean =>
  !isEqual({...form, changed: []}, formOf(form.adGroup));

const flat = ({placements, ...values}: AdGroupForm): Record<string, unknown> => ({
  ...values,
  ...placements,
});

/** The form with what the server has of the ad group, in place of what the campaign's draft says of it. */
export function resetTo(adGroup: AdGroup, saved: AdGroup): AdGroupForm {
  const form = {...formOf(saved), adGroup};
  // A 0 would be held to the bounds, like one that is typed.
  if (adGroup.budget && !saved.budget) form.budgetLimit = '';
  const [before, now] = [formOf(adGroup), form].map(flat);
  return {...form, changed: Object.keys(now).filter(name => !isEqual(before[name], now[name]))};
}

export const saysTheSame = (form: AdGroupForm, other?: AdGroupForm): boolean =>
  isEqual({...form, changed: []}, {...other, changed: []});

/**
 * The form anew, say at the next visit, and in it what the seller has set before. That gives way where the
 * ad group has another value by now than the one that it was set over.
 */
export function refilled(adGroup: AdGroup, before: readonly AdGroupForm[] = []): AdGroupForm {
  const form = formOf(adGroup);
  const known = before.find(other => isSameKind(other.adGroup, adGroup));
  if (!known) return form;
  const [over, now] = [formOf(known.adGroup), form].map(flat);
  const changed = known.changed.filter(name => over[name] === now[name]);
  const set = <Values extends object>(values: Values) =>
    Object.fromEntries(Object.entries(values).filter(([name]) => changed.includes(name)));
  return {
    ...form,
    ...set(known),
    placements: {...form.placements, ...set(known.placements)},
    changed,
  };
}

export const withValue = (form: AdGroupForm, field: keyof Values, value: string): AdGroupForm => ({
  ...form,
  [field]: value,
  changed: [...form.changed, field],
});

export const withPlacements = (
  form: AdGroupForm,
  placements: AdGroupForm['placements'],
): AdGroupForm => ({
  ...form,
  placements: {...form.placements, ...placements},
  changed: [...form.changed, ...Object.keys(placements)],
});

/** Returns that can be asked for. */
const ROI_CONFIG = {min: 1, max: 15, warnMin: 3, warnMaxConstant: 1.3};

type Range = readonly [min: number, max: number];

const isWithin = (value: number, [min, max]: Range) => value >= min && value <= max;

interface Rules {
  costModel: CostModel;
  /** Without it no bid is out of range. */
  price?: AdGroupPriceInfo;
  budgetLimitBounds: Range;
}

/** Zero bids nothing, which is allowed. */
function bidError(bid: number, price?: AdGroupPriceInfo): string | undefined {
  const {indicativePrice: min, ceilingPrice: max} = price?.pricingInfo ?? {};
  if (bid === 0 || min == null || max == null || isWithin(bid, [min, max])) return undefined;
  return `Please enter a value between ${rupees(min)} - ${rupees(max)}`;
}

function roiError(text: string, price?: AdGroupPriceInfo): string | undefined {
  const roi = readAmount(text);
  if (roi === undefined) return 'Please enter your expected ROI';
  const {min, max} = ROI_CONFIG;
  if (!price || isWithin(roi, [min, max])) return undefined;
  return `Please enter a value between ${min} - ${max}`;
}

function limitError(text: string, [min, max]: Range): string | undefined {
  const limit = readAmount(text);
  if (!text.trim() || (limit !== undefined && isWithin(limit, [min, max]))) return undefined;
  return `Please enter a budget limit between ${rupees(min)} - ${rupees(max)}`;
}

/** What is wrong with what the seller has set, by the field or the type of the placement. */
export function errorsOf(
  {baseBid, roi, budgetLimit, placements, changed}: AdGroupForm,
  {costModel, price, budgetLimitBounds}: Rules,
): Partial<Record<string, string>> {
  const base = readAmount(baseBid);
  const bid = base ?? 0;
  const bids = {
    baseBid: base === undefined ? 'Please enter a value for Base Bid' : bidError(base, price),
    ...Object.fromEntries(
      Object.entries(placements).map(([type, percentage]) => [
        type,
        bidError(bid + (percentage / 100) * bid, price),
      ]),
    ),
  };
  const errors: Partial<Record<string, string>> = {
    ...(costModel === 'CPC' ? bids : {roi: roiError(roi, price)}),
    budgetLimit: limitError(budgetLimit, budgetLimitBounds),
  };
  return Object.fromEntries(
    Object.entries(errors).filter(([field, error]) => error && changed.includes(field)),
  );
}

/** A hint below the field: the form can be saved all the same. */
export function roiWarning(text: string, price?: AdGroupPriceInfo): string | undefined {
  const roi = readAmount(text);
  if (roi === undefined || roiError(text, price)) return undefined;
  if (roi < ROI_CONFIG.warnMin) return 'You have set a low expected ROI';
  const maxRoi = price?.roiInfo?.maxRoi;
  return maxRoi && roi > ROI_CONFIG.warnMaxConstant * maxRoi
    ? 'Providing very high expected ROI may result in lower Ad appearances'
    : undefined;
}

/**
 * What an ad group may be limited to: no more than the campaign's budget and, once all others have
 * limits, enough for the whole of it to be spent.
 */
export function budgetLimitBounds(budget: number, others: readonly AdGroupForm[]): Range {
  const limits = others.map(({budgetLimit}) => readAmount(budgetLimit) || Infinity);
  return [Math.max(0, toPaisa(limits.reduce((rest, limit) => rest - limit, budget))), budget];
}

/** A line break parts keywords, too, also one that was pasted in writing. */
const readKeywords = (text: string) =>
  text
    .split(/,|\n|\\n/)
    .map(keyword => keyword.trim())
    .filter(Boolean);

/** The ad group as the seller has set it. */
export function adGroupOf(form: AdGroupForm, costModel: CostModel): AdGroup {
  const {adGroup, baseBid, roi, budgetLimit, excludeKeywords, placements} = form;
  const common = {
    ...adGroup,
    excludeKeywords: readKeywords(excludeKeywords),
    budget: readAmount(budgetLimit) || null,
  };
  if (costModel === 'ROI') return {...common, cost: readAmount(roi) ?? 0};
  const cost = readAmount(baseBid) ?? 0;
  return {
    ...common,
    cost,
    placements: Object.entries(placements).map(([type, percentage]) => ({
      type,
      percentage,
      absoluteCost: applyCostVariation(cost, percentage),
    })),
  };
}
