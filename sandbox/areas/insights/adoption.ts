import {strategies} from './records';

/** What other sellers got from following the advice two weeks ago; more with some strategies. */
export function adoptionOf(filters: {field_name: string; values?: string[]}[]) {
  const strategy = filters.find(({field_name}) => field_name === 'insight_super_type')?.values?.[0];
  const rank = Object.keys(strategies).indexOf(strategy ?? '');
  const totals = {
    'seller-ids': 48 - rank * 9,
    units_before_adoption: 2000,
    units_after_adoption: 2360 - rank * 120,
  };
  return {
    aggregations: Object.entries(totals).map(([aggregation_name, value]) => ({
      aggregation_name,
      value,
    })),
  };
}
