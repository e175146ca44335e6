/*
 * Translates between the panel's categories, which hold every value, and applied filters, which
 * hold only the chosen ones. `getFiltersApplied` goes from the panel to the list, and
 * `mergeAppliedFilters` marks the list's filters in the panel again. Neither changes its input;
 * both return new objects where something differs.
 */
import {
  type AppliedFilter,
  type FilterCategory,
  type FilterRange,
  type FiltersRequest,
  type FilterSubCategory,
  type Span,
} from './model';

/** The ends that a range can have, and those it has. */
export function readRange({minValue = 0, maxValue = 0, selectedRange}: FilterRange) {
  // A missing end counts as 0.
  const bounds: Span = {minValue, maxValue};
  const chosen = selectedRange ?? bounds;
  // A range chosen from end to end filters nothing. Of 100 to 1000, a choice of 200 to 1000 is not
  // whole, and one of 100 to 1000 is the same as none.
  const isWhole = chosen.minValue === minValue && chosen.maxValue === maxValue;
  return {bounds, chosen, isWhole};
}

/**
 * An unchosen node is dropped with all below it, so a chosen value is found only if every node
 * above it is chosen too.
 */
const selectedOnly = (values: FilterSubCategory[]): FilterSubCategory[] =>
  values
    .filter(({selected}) => selected)
    .map(value => (value.children ? {...value, children: selectedOnly(value.children)} : value));

function readApplied(category: FilterCategory): AppliedFilter | undefined {
  if (category.selectionType === 'RANGE') {
    const range = category.subCategories?.data;
    return range && !readRange(range).isWhole ? {...category, subCategories: range} : undefined;
  }
  const subCategories = selectedOnly(category.subCategories?.data ?? []);
  return subCategories.length > 0 ? {...category, subCategories} : undefined;
}

/** What the seller has chosen in the panel. */
export const getFiltersApplied = ({data}: FiltersRequest): AppliedFilter[] =>
  (data?.categories ?? []).map(readApplied).filter(applied => applied !== undefined);

/** Servers send the same value now as a text, now as what the text says. */
const keyOf = ({id}: Pick<FilterSubCategory, 'id'>) => String(id);

/**
 * Compares as text: `true` equals "true", and 5 equals "5".
 */
export const isSameValue = (
  one: Pick<FilterSubCategory, 'id'>,
  other: Pick<FilterSubCategory, 'id'>,
) => keyOf(one) === keyOf(other);

function selectApplied(
  values: FilterSubCategory[],
  applied: FilterSubCategory[],
): FilterSubCategory[] {
  // Keyed by text for the same reason as `isSameValue`.
  const chosen = new Map(applied.map(value => [keyOf(value), value]));
  return values.map(value => {
    const match = chosen.get(keyOf(value));
    if (!match) return value;
    // Only children named in the applied branch are marked; a branch applied without children is
    // chosen alone.
    const children = value.children && selectApplied(value.children, match.children ?? []);
    return {...value, selected: true, children};
  });
}

/** The category with what is applied in it chosen, once its values are there. */
function mergeAppliedFilter(category: FilterCategory, applied: AppliedFilter): FilterCategory {
  if (category.selectionType === 'RANGE') {
    const {subCategories} = category;
    // Values that haven't loaded can't be marked, so the merge has to be done again when they
    // come.
    if (!subCategories?.data || applied.selectionType !== 'RANGE') return category;
    const {selectedRange} = applied.subCategories;
    const data = {...subCategories.data, selectedRange};
    return {...category, subCategories: {...subCategories, data}};
  }
  const {subCategories} = category;
  if (!subCategories?.data || applied.selectionType === 'RANGE') return category;
  const data = selectApplied(subCategories.data, applied.subCategories);
  return {...category, subCategories: {...subCategories, data}};
}

/**
 * It only adds choices: a value that is not among the applied ones keeps the `selected` it had.
 */
export function mergeAppliedFilters(
  request: FiltersRequest,
  appliedFilters: AppliedFilter[],
): FiltersRequest {
  if (!request.data) return request;
  const categories = request.data.categories.map(category => {
    const applied = appliedFilters.find(({id}) => id === category.id);
    return applied ? mergeAppliedFilter(category, applied) : category;
  });
  return {...request, data: {...request.data, categories}};
}
