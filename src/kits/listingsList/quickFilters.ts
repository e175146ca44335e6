import {
  type AppliedFilter,
  type FilterCategory,
  isSameValue,
  type QuickFilterChip,
  readRange,
} from '@/kits/filters';

const chips = (programme: string): Omit<QuickFilterChip, 'selected'>[] => [
  {id: 'listing_tier-Surelane', name: programme, categoryId: 'listing_tier', value: 'true'},
  {
    id: 'actual_stock_size-Out-of-stock',
    name: 'Out of stock',
    categoryId: 'actual_stock_size',
    value: 0,
  },
];

function isApplied(value: QuickFilterChip['value'], filter?: AppliedFilter): boolean {
  if (!filter) return false;
  if (filter.selectionType === 'RANGE') {
    const {minValue, maxValue} = readRange(filter.subCategories).chosen;
    return minValue === value && maxValue === value;
  }
  const [first] = filter.subCategories;
  return filter.selectionType === 'SINGLE' && !!first && isSameValue(first, {id: value});
}

/** The chips whose category the seller can use, each as it stands. */
export const getQuickFilters = (
  programme: string,
  categories: FilterCategory[],
  appliedFilters: AppliedFilter[],
): QuickFilterChip[] =>
  chips(programme)
    .filter(({categoryId}) => categories.some(({id, hidden}) => id === categoryId && !hidden))
    .map(chip => ({
      ...chip,
      selected: isApplied(
        chip.value,
        appliedFilters.find(({id}) => id === chip.categoryId),
      ),
    }));

/** A category with the chip's value chosen, whether or not its values are loaded. */
function withValue(category: FilterCategory, value: QuickFilterChip['value']): AppliedFilter {
  if (category.selectionType === 'RANGE') {
    const selectedRange = {minValue: Number(value), maxValue: Number(value)};
    return {...category, subCategories: {...category.subCategories?.data, selectedRange}};
  }
  const known = category.subCategories?.data?.find(item => isSameValue(item, {id: value}));
  return {...category, subCategories: [{id: value, name: '', ...known, selected: true}]};
}

/** What is applied after a press on the chip. */
export function toggleQuickFilter(
  {categoryId, value, selected}: QuickFilterChip,
  categories: FilterCategory[],
  appliedFilters: AppliedFilter[],
): AppliedFilter[] {
  const others = appliedFilters.filter(({id}) => id !== categoryId);
  const category = categories.find(({id}) => id === categoryId);
  return selected || !category ? others : [...others, withValue(category, value)];
}
