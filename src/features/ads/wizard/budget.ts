import {rupees} from '@/ui/format';
import {readAmount} from '../shared/readAmount';
import {toPaisa} from './bids';
import {budgetRules, isDraftCampaign} from './campaignBody';
import {type CampaignDraft} from './records';

const minimum = {
  TOTAL_BUDGET: {amount: 1000, name: 'Total Campaign Budget'},
  DAILY_BUDGET: {amount: 300, name: 'Daily Budget for Campaign'},
};

/** No more than this can be spent; without a limit in any one ad group there is no such sum. */
function sumOfLimits({adGroups}: CampaignDraft): number {
  if (!adGroups) return Infinity;
  return adGroups.reduce((sum, {budget}) => sum + (budget || Infinity), 0);
}

/** What has been taken from the wallet for a running campaign. */
const paidFor = (draft: CampaignDraft): number =>
  isDraftCampaign(draft) ? 0 : (draft.saved?.campaignInfo.grossBudget ?? 0);

/** A raise that was never paid can be taken back. */
function lowestBudget(draft: CampaignDraft): number {
  if (isDraftCampaign(draft)) return 0;
  const budget = draft.saved?.campaignInfo.budget ?? 0;
  return Math.min(budget, paidFor(draft) || budget);
}

/** What is wrong with the budget. */
export function budgetError(draft: CampaignDraft): string | undefined {
  const budget = readAmount(draft.budget);
  if (budget === undefined) return 'Please enter a Campaign budget';
  const {amount, name} = minimum[budgetRules(draft).budgetType];
  if (budget < amount) return `${name} has to be more than ${rupees(amount)}`;
  const limits = sumOfLimits(draft);
  if (budget > limits) {
    return `Campaign Budget cannot exceed the sum of AdGroup Budget limits (${rupees(limits)})`;
  }
  const lowest = lowestBudget(draft);
  if (budget < lowest) {
    return `You cannot decrease the Campaign budget (current budget: ${rupees(lowest)})`;
  }
  return undefined;
}

export const durationError = ({startDate, endDate}: CampaignDraft): string | undefined =>
  endDate && endDate <= startDate ? 'The campaign has to end after it starts' : undefined;

/** Who pays for it. Without a balance nobody knows yet. */
export function paymentOf(draft: CampaignDraft, available: number | null | undefined) {
  const budget = readAmount(draft.budget) ?? 0;
  const paid = paidFor(draft);
  const due = toPaisa(budget - paid);
  if (typeof available !== 'number') return {budget, paid};
  const deduction = Math.min(due, available);
  return {budget, paid, deduction, payable: toPaisa(due - deduction)};
}
