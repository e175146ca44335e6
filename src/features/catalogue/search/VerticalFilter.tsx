import {useState} from 'react';
import {
  type AppliedFilter,
  branch,
  changeSelection,
  type FilterCategory,
  Filters,
  type FilterSubCategory,
} from '@/kits/filters';
import {type VerticalTree} from './requests';

interface VerticalFilterProps {
  tree: VerticalTree;
  /** The verticals that the search is narrowed to now. */
  applied: string[];
  onApply: (verticals: string[]) => void;
  onClose: () => void;
}

/** The panel in which the seller narrows a search to some verticals. */
export function VerticalFilter({tree, applied, onApply, onClose}: VerticalFilterProps) {
  const [category, setCategory] = useState(() => categoryOf(tree, applied));
  return (
    <Filters
      title="Select Subcategories"
      data={{loading: false, data: {categories: [category], selectedCategory: {index: 0}}}}
      onCategorySelected={() => {}}
      onSubCategorySelected={selection => setCategory(changeSelection(category, selection))}
      onClear={() => setCategory(categoryOf(tree, []))}
      onClose={onClose}
      onSubmit={([chosen]) => onApply(verticalsIn(chosen))}
    />
  );
}

const childrenOf = (branches: FilterSubCategory[]) =>
  branches.flatMap(({children}) => children ?? []);

/** The verticals that were chosen; a category without any can be chosen, too. */
const verticalsIn = (chosen?: AppliedFilter): string[] =>
  chosen && chosen.selectionType !== 'RANGE'
    ? childrenOf(childrenOf(chosen.subCategories)).map(({id}) => String(id))
    : [];

const categoryOf = (tree: VerticalTree, applied: string[]): FilterCategory => ({
  id: 'vertical_tree',
  name: 'CATEGORIES',
  selectionType: 'MULTIPLE',
  subCategoryViewType: 'SIMPLE_LIST',
  subCategories: {
    loading: false,
    data: tree.map(({super_category_name, categories}, index) =>
      branch(
        super_category_name,
        index,
        (categories ?? []).map(({category_name, verticals}, index) =>
          branch(
            category_name,
            index,
            (verticals ?? []).map(({vertical, vertical_display_name}, index) => ({
              id: vertical,
              name: vertical_display_name,
              type: 'TREE',
              index,
              selected: applied.includes(vertical),
            })),
          ),
        ),
      ),
    ),
  },
});
