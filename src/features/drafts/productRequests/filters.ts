import {
  type AppliedFilter,
  type FilterCategory,
  type FilterKind,
  type FilterSubCategory,
  getSelectedIds,
  getSort,
  isSameValue,
  type QuickFilterChip,
  readOptions,
  readTree,
} from '@/kits/filters';
import {isRecord} from '@/runtime/util';

const STATUS = 'draft_state';

const look = {selectionType: 'MULTIPLE', subCategoryViewType: 'SEARCHABLE_LIST'} as const;

/** The kinds of filters that the server offers for product requests. */
export const filterKinds: Record<string, FilterKind> = {
  DROPDOWN: {...look, read: readOptions},
  TREE: {...look, read: values => readTree(isRecord(values) ? values.tree : undefined)},
};

/** What a screen that leads here may ask for, by the names of the filters. */
export type PreSelectedFilters = Readonly<Record<string, unknown>>;

const valuesOf = (ids: unknown): FilterSubCategory[] =>
  [ids].flat().map((id, index) => ({id: String(id), name: String(id), index, selected: true}));

const presets: Record<string, (value: unknown) => AppliedFilter> = {
  sort: attribute => ({
    id: 'sort',
    name: 'Sort By',
    selectionType: 'SINGLE',
    subCategories: valuesOf(`${attribute}_DESC`),
  }),
  vertical: ids => ({id: 'vertical', name: 'Category', ...look, subCategories: valuesOf(ids)}),
  [STATUS]: ids => ({id: STATUS, name: 'Status', ...look, subCategories: valuesOf(ids)}),
};

export const readPreSelected = (filters: PreSelectedFilters): AppliedFilter[] =>
  Object.entries(filters).flatMap(([key, value]) =>
    value && key in presets ? [presets[key](value)] : [],
  );

/** The filters as the search takes them. */
export function searchParameters(appliedFilters: AppliedFilter[]) {
  const {attribute = 'lastModified', order = 'DESC'} = getSort(appliedFilters) ?? {};
  const chosen: Record<string, FilterSubCategory['id'][]> = {};
  for (const filter of appliedFilters) {
    if (filter.id === 'sort' || filter.selectionType === 'RANGE') continue;
    chosen[filter.id] = getSelectedIds(filter.subCategories);
  }
  return {sort_attribute: attribute, sort_by: order, ...chosen};
}

function chosenStatuses(appliedFilters: AppliedFilter[]): FilterSubCategory[] {
  const applied = appliedFilters.find(({id}) => id === STATUS);
  return applied && applied.selectionType !== 'RANGE' ? applied.subCategories : [];
}

/** A chip for each status, once the statuses are loaded. */
export function statusChips(
  categories: FilterCategory[],
  appliedFilters: AppliedFilter[],
): QuickFilterChip[] {
  const category = categories.find(({id}) => id === STATUS);
  const values = category?.selectionType === 'MULTIPLE' ? category.subCategories?.data : undefined;
  return (values ?? []).map(value => ({
    id: String(value.id),
    categoryId: STATUS,
    name: value.name,
    value: value.id,
    selected: chosenStatuses(appliedFilters).some(one => isSameValue(one, value)),
  }));
}

/** What is applied after a press on the chip: several statuses can be. */
export function toggleStatus(
  {value, selected}: QuickFilterChip,
  appliedFilters: AppliedFilter[],
): AppliedFilter[] {
  const ids = chosenStatuses(appliedFilters).map(({id}) => id);
  const left = selected ? ids.filter(id => !isSameValue({id}, {id: value})) : [...ids, value];
  const others = appliedFilters.filter(({id}) => id !== STATUS);
  return left.length ? [...others, presets[STATUS](left)] : others;
}
