import {type Optional} from '@/runtime/net';
import {type FilterRange, type FilterSubCategory, type ListCategory} from '../model';

/** A filter as the server lists it. */
export interface FilterRow extends Optional<{type: string; column_type: string}> {
  /** The name of the attribute that it looks at. */
  dashboard_attributes: string;
  display_name: string;
}

/** How the values of one kind of filter are shown, and read from the server's reply. */
export type FilterKind =
  | (Pick<ListCategory, 'selectionType' | 'subCategoryViewType'> & {
      read: (values: unknown, attribute: string) => FilterSubCategory[];
    })
  | {selectionType: 'RANGE'; read: (values: unknown, attribute: string) => FilterRange};

interface ServerOption {
  id: string;
  display_name: string;
}

/** Values come as records or as bare ids, which then name themselves. */
export const readOptions = (values: unknown): FilterSubCategory[] =>
  ((values ?? []) as (ServerOption | string)[]).map((value, index) => {
    const {id, display_name} =
      typeof value === 'object' ? value : {id: value, display_name: String(value)};
    return {id, name: display_name, type: 'TEXT', index};
  });

type ServerTree = Record<string, {vertical_group: Record<string, ServerOption[]>}>;

/** Groups, the groups in them, and the values. */
export const readTree = (values: unknown): FilterSubCategory[] =>
  Object.entries((values ?? {}) as ServerTree).map(([group, {vertical_group}], index) =>
    branch(
      group,
      index,
      Object.entries(vertical_group).map(([name, leaves], index) =>
        branch(
          name,
          index,
          readOptions(leaves).map(leaf => ({...leaf, type: 'TREE'})),
        ),
      ),
    ),
  );

/** It is chosen as soon as anything in it is. */
export const branch = (
  name: string,
  index: number,
  children: FilterSubCategory[],
): FilterSubCategory => ({
  id: name,
  name,
  type: 'TREE',
  index,
  selected: children.some(({selected}) => selected),
  children,
});
