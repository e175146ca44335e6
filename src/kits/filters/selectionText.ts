/*
 * Sums up a category's choice in a short text, with an empty one for no choice or values not
 * loaded yet.
 */
import {addCommas} from '@/ui/format';
import {readRange} from './appliedFilters';
import {type FilterCategory, type FilterRange} from './model';

function getRangeText({selectionText, ...range}: FilterRange): string {
  const {valueMap = addCommas, prefix = '', suffix} = range;
  const {chosen, isWhole} = readRange(range);
  // A range from end to end is no choice, even if the seller has set it so.
  if (isWhole) return '';
  const endText = (value: number) => `${prefix}${valueMap(value)}${suffix ? ` ${suffix}` : ''}`;
  // With the prefix "₹", 200 and 700 give "₹200 to ₹700". A suffix follows each number after a
  // space.
  return selectionText?.(chosen) ?? `${endText(chosen.minValue)} to ${endText(chosen.maxValue)}`;
}

/** A few words on what is chosen in a category; none when nothing is. */
export function getSelectionText(category: FilterCategory): string {
  if (category.selectionType === 'RANGE') {
    const range = category.subCategories?.data;
    return range ? getRangeText(range) : '';
  }
  // Counts the top level only: a tree with one chosen branch gives "1 selected", however many
  // values are chosen in it.
  const chosen = (category.subCategories?.data ?? []).filter(({selected}) => selected);
  if (chosen.length === 0) return '';
  return category.selectionType === 'SINGLE' ? chosen[0].name : `${chosen.length} selected`;
}
