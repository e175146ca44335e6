import {type InsightGroup} from '@/runtime/graphql/inputs.types';
import {round} from '@/ui/format';

interface Figure {
  sub_aggregation_name: string | null;
  value: number | null;
}

/** The figure of that name; 0 when there is none. */
export const getKeyValue = (figures: readonly Figure[] | null | undefined, name: string): number =>
  figures?.find(({sub_aggregation_name}) => sub_aggregation_name === name)?.value || 0;

export const percent = (value: number) => `${round(value, 1)}%`;

const askedAs = (group_type: string) => (name: string) => ({
  grouping_name: name,
  field_name: name,
  group_type,
});

export const averageOf = askedAs('avg');
export const sumOf = askedAs('sum');

/** Asks what the marketplace has found about the shop: a card for each kind, with these figures. */
export const cardsWith = (viewId: string, insightType: string, figures: Partial<InsightGroup>) => ({
  viewId,
  searchFilters: {
    group_by: [
      {
        grouping_name: 'model-based',
        field_name: 'insight_sub_type',
        sort_order: 'decreasing',
        ...figures,
      },
    ],
  },
  // The cards alone, no list.
  pagination: {page_number: 0, page_size: 0},
  insightType,
  documentName: insightType,
});
