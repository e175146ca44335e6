import {type AdGroupSummary, type Campaign} from '@/kits/ads';
import {type Optional} from '@/runtime/net';
import {rupees, shortRupees} from '@/ui/format';
import {type AdCardData} from './AdCard';
import {describeStatus} from './campaignStatus';

/** What the card of a campaign tells. */
export function campaignCard({campaignInfo, progress}: Campaign): AdCardData {
  const {status, costModel, budgetType, name, budget} = campaignInfo;
  const consumed = progress?.budget;
  return {
    tags: [
      describeStatus(status),
      {label: costModel},
      {label: budgetType === 'TOTAL_BUDGET' ? 'Total Budget' : 'Daily Budget'},
    ],
    title: name,
    lines: [
      {
        label: 'Consumed Budget',
        value:
          typeof consumed === 'number'
            ? `${shortRupees(consumed)} / ${shortRupees(budget)}`
            : shortRupees(consumed),
      },
    ],
    roi: progress?.ROI,
  };
}

/** What the card of an ad group tells; its bid is known on its own page. */
export function adGroupCard({
  name,
  status,
  costModel,
  budgetCap,
  progress,
  cost,
  avgCpc,
}: AdGroupSummary & Optional<{cost: number; avgCpc: number}>): AdCardData {
  const lines = [{label: 'Budget Cap', value: shortRupees(budgetCap)}];
  const add = (label: string, value?: number | null, write: (value: number) => string = String) => {
    if (typeof value === 'number') lines.push({label, value: write(value)});
  };
  if (costModel === 'ROI') add('Expected ROI', cost);
  if (costModel === 'CPC') {
    add('Cost Per Click(CPC)', cost, rupees);
    add('Average CPC', avgCpc ?? cost, rupees);
  }
  return {
    tags: [describeStatus(status), {label: costModel}],
    title: name,
    lines,
    roi: progress?.ROI,
  };
}
