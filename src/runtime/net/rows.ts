import {type ListMap, withoutItem} from './listMap';
import {type RequestResult} from './MakeRequest';

/** The lists of one kind, told by what joins their pages. */
type ListsOf<Item> = (...page: never[]) => ListMap<Item>;
/** What becomes of a list where one row changes. */
export type RowChange = <List extends ListMap<unknown>>(list: List) => List;
type Listener = (lists: unknown, change: RowChange, id: string) => void;

const listeners = new Set<Listener>();

export function onRowChange(tell: Listener): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

const changeLists = (lists: unknown, id: string, change: RowChange) =>
  listeners.forEach(tell => tell(lists, change, id));

/**
 * For a row that the seller has changed: every open list of its kind shows it at once, and not only
 * when it has been asked for again.
 */
export const changeRow = <Item>(lists: ListsOf<Item>, id: string, change: (item: Item) => Item) =>
  changeLists(lists, id, list => {
    const item = list.items[id];
    return item ? {...list, items: {...list.items, [id]: change(item as Item)}} : list;
  });

/** For a row that has left its lists on the server, too. */
export const removeRow = (lists: ListsOf<unknown>, id: string) =>
  changeLists(lists, id, list => withoutItem(list, id));

/**
 * For a row of which only the server can say what has become of it: on a slow line it comes much sooner
 * than its lists. What the seller makes of it meanwhile is newer.
 */
export async function renewRow<Item>(
  lists: ListsOf<Item>,
  id: string,
  fetchRow: (id: string) => Promise<RequestResult<Item>>,
) {
  let isNewest = true;
  const end = onRowChange((changed, _change, row) => {
    if (changed === lists && row === id) isNewest = false;
  });
  const {data} = await fetchRow(id);
  end();
  if (data && isNewest) changeRow(lists, id, () => data);
}
