import {type ListMap, withoutItem} from './listMap';

/** The lists of one kind, told by what joins their pages. */
type ListsOf<Item> = (...page: never[]) => ListMap<Item>;
/** What becomes of a list where one row changes. */
export type RowChange = <List extends ListMap<unknown>>(list: List) => List;

const listeners = new Set<(lists: unknown, change: RowChange) => void>();

export function onRowChange(tell: (lists: unknown, change: RowChange) => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

const changeLists = (lists: unknown, change: RowChange) =>
  listeners.forEach(tell => tell(lists, change));

/**
 * For a row that the seller has changed: every open list of its kind shows it at once, and not only
 * when it has been asked for again.
 */
export const changeRow = <Item>(lists: ListsOf<Item>, id: string, change: (item: Item) => Item) =>
  changeLists(lists, list => {
    const item = list.items[id];
    return item ? {...list, items: {...list.items, [id]: change(item as Item)}} : list;
  });

/** For a row that has left its lists on the server, too. */
export const removeRow = (lists: ListsOf<unknown>, id: string) =>
  changeLists(lists, list => withoutItem(list, id));
