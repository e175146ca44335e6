import {type ListMap, withoutItem} from './listMap';
import {type RequestResult} from './MakeRequest';

/** The lists of one kind, told by what joins their pages. */
type ListsOf<Item> = (...page: never[]) => ListMap<Item>;
/** What becomes of a list where one row changes. */
export type RowChange = <List extends ListMap<unknown>>(list: List) => List;
/** `knownAt`: the moment from which the change tells. */
type Listener = (lists: unknown, change: RowChange, id: string, knownAt: number) => void;

const listeners = new Set<Listener>();
/** Counts changes of rows and looks at them, to tell which came first. */
let moment = 0;

export function onRowChange(tell: Listener): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

const changeLists = (lists: unknown, id: string, change: RowChange, knownAt = ++moment) =>
  listeners.forEach(tell => tell(lists, change, id, knownAt));

const changing =
  <Item>(id: string, change: (item: Item) => Item): RowChange =>
  list => {
    const item = list.items[id];
    return item ? {...list, items: {...list.items, [id]: change(item as Item)}} : list;
  };

/**
 * For a row that the seller has changed: every open list of its kind shows it at once, and not only
 * when it has been asked for again.
 */
export const changeRow = <Item>(lists: ListsOf<Item>, id: string, change: (item: Item) => Item) =>
  changeLists(lists, id, changing(id, change));

/** For a row that has left its lists on the server, too. */
export const removeRow = (lists: ListsOf<unknown>, id: string) =>
  changeLists(lists, id, list => withoutItem(list, id));

/**
 * For a row of which only the server can say what has become of it: on a slow line it comes much sooner
 * than its lists. What the seller makes of it meanwhile is newer, and so is what a later look has found.
 * `join` lays an answer over the row that isn't one itself.
 */
export async function renewRow<Item, Answer extends Item>(
  lists: ListsOf<Item>,
  id: string,
  fetchRow: (id: string) => Promise<RequestResult<Answer>>,
  join: (row: Item, answer: Answer) => Item = (_row, answer) => answer,
): Promise<RequestResult<Answer>> {
  const askedAt = ++moment;
  let isNewest = true;
  const end = onRowChange((changed, _change, row, knownAt) => {
    if (changed === lists && row === id && knownAt > askedAt) isNewest = false;
  });
  const result = await fetchRow(id);
  end();
  const {data} = result;
  if (data && isNewest) {
    const change = changing<Item>(id, row => join(row, data));
    changeLists(lists, id, change, askedAt);
  }
  return result;
}
