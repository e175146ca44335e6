import {type AppliedFilter, type FilterSubCategory} from '../model';

/** The ids to search for: of a branch, those of the values at its ends. */
export const getSelectedIds = (values: FilterSubCategory[]): FilterSubCategory['id'][] =>
  values.flatMap(({id, children = []}) => (children.length > 0 ? getSelectedIds(children) : [id]));

/** The order that the seller has chosen, if any. */
export function getSort(appliedFilters: AppliedFilter[]) {
  const sort = appliedFilters.find(({id}) => id === 'sort');
  if (!sort || sort.selectionType === 'RANGE' || !sort.subCategories.length) return undefined;
  const [{id, data}] = sort.subCategories;
  // The id is the attribute's name and the direction; an attribute may have the dash, too.
  const attribute = String(id).split('_').slice(0, -1).join('_');
  return {attribute, order: data?.sortOrder ?? 'DESC'};
}
