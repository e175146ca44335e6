import {type FilterSubCategory} from '../model';

/** The values whose name holds the text. A tree keeps the branches that lead to them. */
export function searchValues(values: FilterSubCategory[], text: string): FilterSubCategory[] {
  const wanted = text.toLowerCase();
  const search = (siblings: FilterSubCategory[]): FilterSubCategory[] =>
    siblings.flatMap(value => {
      if (value.name.toLowerCase().includes(wanted)) return [value];
      const children = search(value.children ?? []);
      return children.length > 0 ? [{...value, children}] : [];
    });
  return search(values);
}
