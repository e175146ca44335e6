/*
 * Works out the next state of a category from one choice in it. `changeSelection` picks the
 * handler by the kind of category and value, and each handler returns a copy with only the
 * `selected` marks, the picked days or the selected range changed. Values are found by their place
 * among their siblings and not by id, so `index` and `path` must count the full list, even when a
 * search shows less of it.
 */
import {
  type FilterCategory,
  type FilterSubCategory,
  type ListCategory,
  type RangeCategory,
  type RangeSelection,
  type SubCategorySelection,
  type ValueSelection,
} from './model';

function changeValues(
  category: ListCategory,
  change: (values: FilterSubCategory[]) => FilterSubCategory[],
): ListCategory {
  const {subCategories} = category;
  // With no values loaded there is nothing to choose from, and the same object comes back.
  if (!subCategories?.data) return category;
  return {...category, subCategories: {...subCategories, data: change(subCategories.data)}};
}

/**
 * Compares with the value's own `index`, not the row's in the selection. In a search, the value
 * with index 15 may be in row 0. A value without an `index` matches nothing, and the choice stays
 * as it was.
 */
const multipleTextSelectionHandler = (
  category: ListCategory,
  {subCategory}: ValueSelection,
): ListCategory =>
  changeValues(category, values =>
    values.map((value, index) =>
      index === subCategory.index ? {...value, selected: !value.selected} : value,
    ),
  );

/** The chosen value stays chosen when it is pressed again, unless the category is `clearable`. */
const singleTextSelectionHandler = (
  category: ListCategory,
  {subCategory, selectionInfo}: ValueSelection,
): ListCategory =>
  changeValues(category, values =>
    values.map((value, index) => {
      // Letting go of all others keeps at most one value chosen.
      if (index !== subCategory.index) return {...value, selected: false};
      const selected = !(category.clearable && value.selected);
      // The days that the seller picked are the value's own.
      const {startDate, endDate} = selectionInfo;
      // Both days are needed to replace `data`; with one or none the value keeps what it had.
      return {...value, selected, ...(startDate && endDate && {data: {startDate, endDate}})};
    }),
  );

/** A node goes with all that is below it; the nodes above are chosen while anything in them is. */
export const treeSelectionHandler = (
  category: ListCategory,
  {selectionInfo: {path = []}}: ValueSelection,
): ListCategory => changeValues(category, values => toggleNode(values, path));

/**
 * Follows the path one level at a time and leaves the siblings beside it untouched. An empty path
 * matches no node, so nothing changes.
 */
const toggleNode = (
  siblings: FilterSubCategory[],
  [place, ...below]: readonly number[],
): FilterSubCategory[] =>
  siblings.map((node, index) => {
    if (index !== place) return node;
    // The path ends here: this is the pressed node, and its new state goes to everything below it.
    if (below.length === 0) return selectBranch(node, !node.selected);
    const children = toggleNode(node.children ?? [], below);
    // Set on the way back up, after the children have changed. With only "Sarees" chosen, pressing
    // it again clears "Women" and then "Clothes"; with "Kurtas" chosen too, both stay.
    return {...node, children, selected: children.some(child => child.selected)};
  });

const selectBranch = (node: FilterSubCategory, selected: boolean): FilterSubCategory => ({
  ...node,
  selected,
  children: node.children?.map(child => selectBranch(child, selected)),
});

function rangeSelectionHandler(
  category: RangeCategory,
  {selectionInfo}: RangeSelection,
): RangeCategory {
  const {subCategories} = category;
  if (!subCategories?.data) return category;
  // Stored as it is given; keeping it within the range's ends is not done here.
  const data = {...subCategories.data, selectedRange: selectionInfo};
  return {...category, subCategories: {...subCategories, data}};
}

/** The category after the seller's choice in it. */
export function changeSelection(
  category: FilterCategory,
  selection: SubCategorySelection,
): FilterCategory {
  if (category.selectionType === 'RANGE') {
    return rangeSelectionHandler(category, selection as RangeSelection);
  }
  const choice = selection as ValueSelection;
  // Comes before the look at `selectionType`, so a tree lets several values be chosen even in a
  // "SINGLE" category.
  if (choice.subCategory.type === 'TREE') return treeSelectionHandler(category, choice);
  return category.selectionType === 'SINGLE'
    ? singleTextSelectionHandler(category, choice)
    : multipleTextSelectionHandler(category, choice);
}
