export enum SELECTION_GROUP_TYPE {
  /** At most one; tapping it again clears it. */
  SINGLE,
  /** Always one, unless it is cleared by position -1. */
  SINGLE_STRICT,
  MULTIPLE,
}

export type SelectionTypeName = keyof typeof SELECTION_GROUP_TYPE;

export const getSelectionGroupType = (name?: string): SELECTION_GROUP_TYPE =>
  SELECTION_GROUP_TYPE[name as SelectionTypeName] ?? SELECTION_GROUP_TYPE.SINGLE;

export interface SelectionItem<Data = unknown> {
  label: string;
  selected: boolean;
  data: Data;
}

export interface SelectionGroupState<Item> {
  /** Position of the selected item, -1 for none. Of a MULTIPLE group read the items' own marks. */
  selected: number;
  items: Item[];
}

type Markable = {selected?: boolean};

const mark = <Item extends Markable>(items: Item[], isMarked: (index: number) => boolean) =>
  items.map((item, index) => ({...item, selected: isMarked(index)}));

const selectOnly = <Item extends Markable>(items: Item[], position: number) => ({
  selected: position,
  items: mark(items, index => index === position),
});

/** The group after a tap on the item at `position`. */
export function toggled<Item extends Markable>(
  group: SelectionGroupState<Item>,
  type: SELECTION_GROUP_TYPE,
  position: number,
): SelectionGroupState<Item> {
  const {items, selected} = group;
  switch (type) {
    case SELECTION_GROUP_TYPE.SINGLE:
      return selectOnly(items, position === selected ? -1 : position);
    case SELECTION_GROUP_TYPE.SINGLE_STRICT:
      return selectOnly(items, position);
    case SELECTION_GROUP_TYPE.MULTIPLE:
      return {
        selected,
        items: mark(items, index => !!items[index].selected !== (index === position)),
      };
    default:
      throw new Error(`Unhandled GROUP_TYPE:${type}`);
  }
}

/** A group of these items, with their marks brought in line with the group's rule. */
export function groupOf<Item extends Markable>(
  items: Item[],
  type: SELECTION_GROUP_TYPE,
): SelectionGroupState<Item> {
  const firstMarked = items.findIndex(item => item.selected);
  if (type === SELECTION_GROUP_TYPE.MULTIPLE) {
    return {selected: firstMarked, items: mark(items, index => !!items[index].selected)};
  }
  const startsWithFirst = type === SELECTION_GROUP_TYPE.SINGLE_STRICT && items.length > 0;
  return selectOnly(items, startsWithFirst ? Math.max(firstMarked, 0) : firstMarked);
}
