import {round} from '@/ui/format';

interface Figure {
  sub_aggregation_name: string | null;
  value: number | null;
}

/** The figure of that name; 0 when there is none. */
export const getKeyValue = (figures: readonly Figure[] | null | undefined, name: string): number =>
  figures?.find(({sub_aggregation_name}) => sub_aggregation_name === name)?.value || 0;

export const percent = (value: number) => `${round(value, 1)}%`;

/** How the marketplace counts by the kind of insight. */
export const byKind = {
  grouping_name: 'model-based',
  field_name: 'insight_sub_type',
  sort_order: 'decreasing',
};

/** The counts alone, no list. */
export const noPage = {page_number: 0, page_size: 0};
