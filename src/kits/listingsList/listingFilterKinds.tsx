import {
  type FilterKind,
  type FilterRange,
  type RangeControlProps,
  readOptions,
  readTree,
} from '@/kits/filters';
import {getFulFilmentText} from '@/kits/listings';
import {CheckboxItem} from '@/ui/icons';

const DAY_IN_SECONDS = 86_400;

const isNone = (value: {minValue: number; maxValue: number}) =>
  value.minValue === 0 && value.maxValue === 0;

function OutOfStockOnly({range, value, setValue}: RangeControlProps) {
  const selected = isNone(value);
  return (
    <CheckboxItem
      label="Show out of stock only"
      selected={selected}
      touchableStyle={{padding: 12}}
      onPress={() => setValue(selected ? range : {minValue: 0, maxValue: 0})}
    />
  );
}

const ranges: Record<string, Partial<FilterRange> | undefined> = {
  actual_stock_size: {
    suffix: 'units',
    align: 'right',
    CustomComponent: OutOfStockOnly,
    selectionText: chosen => (isNone(chosen) ? 'Out of stock' : undefined),
  },
  ssp: {prefix: '₹', align: 'left'},
  shipping_days: {suffix: 'days', align: 'right'},
};

function readRange(values: unknown, attribute: string): FilterRange {
  const {from, to} = (values ?? {}) as {from?: number | null; to?: number | null};
  return {minValue: from ?? 0, maxValue: to ?? 0, ...ranges[attribute]};
}

const tierNames = (programme: string): Record<string, string> => ({
  false: `${programme} lost (debadged)`,
  true: programme,
  eligible: `Eligible for ${programme}`,
  none: 'None',
});

/** The kinds of filters that lists of listings have. `programme` is the badge programme's name. */
export const listingFilterKinds = (programme: string): Record<string, FilterKind> => ({
  DROPDOWN: {
    selectionType: 'MULTIPLE',
    subCategoryViewType: 'SEARCHABLE_LIST',
    read: (values, attribute) =>
      attribute === 'service_profile'
        ? readOptions(values).map(value => ({...value, name: getFulFilmentText(value.name)}))
        : readOptions(values),
  },
  TREE: {selectionType: 'MULTIPLE', subCategoryViewType: 'SEARCHABLE_LIST', read: readTree},
  RANGE: {selectionType: 'RANGE', read: readRange},
  PROC_RANGE: {
    selectionType: 'RANGE',
    read: (values, attribute) => ({
      inputEditable: false,
      step: DAY_IN_SECONDS,
      valueMap: seconds => String(Math.round(seconds / DAY_IN_SECONDS)),
      ...readRange(values, attribute),
    }),
  },
  BOOLEAN: {
    selectionType: 'SINGLE',
    subCategoryViewType: 'SIMPLE_LIST',
    read: (values, attribute) =>
      attribute === 'listing_tier'
        ? readOptions(values).map(value => ({
            ...value,
            name: tierNames(programme)[value.name] ?? value.name,
          }))
        : [],
  },
});
