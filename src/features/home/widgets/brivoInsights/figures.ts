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
