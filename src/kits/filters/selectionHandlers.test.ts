/*
 * Checks the rules of choosing in a tree by replaying presses from an empty choice. Each result is
 * read twice, from the category itself and from the filters applied, which must name the same
 * nodes.
 */
import {getFiltersApplied} from './appliedFilters';
import {type FilterSubCategory, type ListCategory} from './model';
import {treeSelectionHandler} from './selectionHandlers';

/**
 * `index` has to be the node's place among its siblings, as in the paths below.
 */
const node = (name: string, index: number, children?: FilterSubCategory[]): FilterSubCategory => ({
  id: name,
  name,
  index,
  type: 'TREE',
  children,
});

const clothes: ListCategory = {
  id: 'vertical',
  name: 'Category',
  selectionType: 'MULTIPLE',
  subCategories: {
    loading: false,
    data: [
      node('Clothes', 0, [
        node('Women', 0, [node('Sarees', 0), node('Kurtas', 1)]),
        node('Men', 1),
      ]),
    ],
  },
};

/**
 * The handler looks only at `path`; the other fields are there for the type. A path of 0, 0, 1
 * presses "Kurtas".
 */
const press = (category: ListCategory, ...path: number[]) =>
  treeSelectionHandler(category, {
    category,
    index: 0,
    subCategory: category.subCategories!.data![0],
    selectionInfo: {path},
  });

/**
 * Names a node before its children, so the expected texts go from the top down.
 */
const selectedNames = (values: FilterSubCategory[]): string[] =>
  values.flatMap(({name, selected, children = []}) => [
    ...(selected ? [name] : []),
    ...selectedNames(children),
  ]);

test.each([
  ['a value takes those above it along', [[0, 0, 0]], 'Clothes Women Sarees'],
  [
    'one of two goes, the branch stays',
    [
      [0, 0, 0],
      [0, 0, 1],
      [0, 0, 0],
    ],
    'Clothes Women Kurtas',
  ],
  [
    'the last one takes the branch along',
    [
      [0, 0, 0],
      [0, 0, 0],
    ],
    '',
  ],
  ['a branch takes all below it along', [[0]], 'Clothes Women Sarees Kurtas Men'],
  ['a cleared branch leaves its neighbour', [[0], [0, 0]], 'Clothes Men'],
])('in a tree %s', (_rule, presses, names) => {
  // Each press works on the result of the one before. `clothes` itself stays unchanged, so the
  // cases don't affect each other.
  const chosen = presses.reduce((category, path) => press(category, ...path), clothes);
  expect(selectedNames(chosen.subCategories!.data!).join(' ')).toBe(names);

  // This would lose names if a chosen value were left under an unchosen branch.
  const applied = getFiltersApplied({loading: false, data: {categories: [chosen]}});
  const appliedNames = applied.flatMap(({subCategories}) =>
    selectedNames(subCategories as FilterSubCategory[]),
  );
  expect(appliedNames.join(' ')).toBe(names);
});
