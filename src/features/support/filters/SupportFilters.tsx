/*
 * Puts the filter panel of one ticket group on the screen and writes what happens there to that
 * group's entry in the store. Marks are stored at each press and come back through
 * useFilterCategories as selected rows. The ticket list follows appliedFilters, which change only
 * on submit.
 */
import {useState} from 'react';
import {
  changeSelection,
  type FilterCategory,
  Filters,
  type FilterSubCategory,
  type SubCategorySelection,
} from '@/kits/filters';
import {registerPage, withScreenTracking} from '@/runtime/analytics';
import {changeBucketFilters, useBucketFilters} from './filterStore';
import {useFilterCategories} from './useFilterCategories';

const tracker = registerPage('Support', 'Filters');

/** What is marked in a category. */
const marksOf = ({selectionType, subCategories}: FilterCategory): FilterSubCategory[] =>
  selectionType === 'RANGE' ? [] : (subCategories?.data ?? []).filter(({selected}) => selected);

interface SupportFiltersProps {
  /** The group of tickets. */
  status: string;
  title: string;
  onClose: () => void;
}

/** The panel that filters a group of tickets. What is marked there stays when it is closed. */
export const SupportFilters = withScreenTracking(function SupportFilters({
  status,
  title,
  onClose,
}: SupportFiltersProps) {
  const {marked} = useBucketFilters(status);
  const [categories, {reload}] = useFilterCategories(status);
  // A position in categories, not an id. The entries after the first move by one when the
  // sub-issue category comes or goes: Status is at 1 without it and at 2 with it.
  const [index, setIndex] = useState(0);

  const mark = (selection: SubCategorySelection) => {
    const {id} = selection.category;
    // The store merges only the top level of a change, so the marks of the other categories have
    // to be copied along or they would be lost.
    const changed = {...marked, [id]: marksOf(changeSelection(selection.category, selection))};
    // They belong to the issue type that was chosen before.
    if (id === 'ISSUE_TYPE') delete changed.SUB_ISSUE_TYPE;
    changeBucketFilters(status, {marked: changed});
  };
  const clear = () => {
    // Clearing removes the sub-issue category, so an index kept from before could point at another
    // category or past the end.
    setIndex(0);
    changeBucketFilters(status, {marked: {}});
  };
  const close = () => {
    tracker.back();
    onClose();
  };

  return (
    <Filters
      title={title}
      data={{loading: false, data: {categories, selectedCategory: {index}}}}
      onCategorySelected={choice => setIndex(choice.index)}
      onSubCategorySelected={mark}
      onClear={clear}
      onRetry={category => category && reload(category.id)}
      onSubmit={appliedFilters => {
        changeBucketFilters(status, {appliedFilters});
        onClose();
      }}
      onClose={close}
    />
  );
}, tracker);
