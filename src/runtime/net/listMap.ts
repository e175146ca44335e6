/** A list that grows page by page. A change makes a new one. */
export interface ListMap<Item, Data = unknown> {
  /** The ids of its rows as they are shown. */
  order: readonly string[];
  /** Rows by id. A longer list may share the record, so read it through `order`, as `listRows` does. */
  items: Readonly<Record<string, Item>>;
  total?: number;
  hasMore: boolean;
  /** What the newest page says beside its rows. */
  data: Data;
  /** The furthest page that was read. */
  pageNo: number;
  /** The first page with rows that may be missing here. */
  nextPage: number;
  pageSize: number;
}

/** The rows as they are shown. */
export const listRows = <Item>(list: ListMap<Item> | null): Item[] =>
  list ? list.order.map(id => list.items[id]) : [];

/** Joins a page to the list so far, which is null for the first page. */
export type Concatenator<Page, List> = (
  previous: List | null,
  page: Page,
  position: {pageNo: number},
) => List;

interface Readers<Page, Item, Data> {
  getList: (page: Page) => readonly Item[] | null | undefined;
  getItemId: (item: Item) => string;
  /** Only some pages tell it. */
  getTotal?: (page: Page) => number | null | undefined;
  getData?: (page: Page) => Data;
}

/** The server says whether more follows, or else a full page does. */
type MoreFollows<Page> =
  | {hasMore: (page: Page) => boolean | null | undefined; pageSize?: number}
  | {hasMore?: undefined; pageSize: number};

/** The longest list that each record of items serves. Only the list after it may add to the record. */
const longestOrder = new WeakMap<object, readonly string[]>();

/** A record that new rows may be added to. A copy at each page would make every page slower. */
function extensible<Item>({order, items}: ListMap<Item>, newIds: string[]): Record<string, Item> {
  const isLongest = longestOrder.get(items) === order;
  if (isLongest && !newIds.some(id => Object.hasOwn(items, id))) return items;
  return Object.fromEntries(order.map(id => [id, items[id]]));
}

/** Joins a feature's pages into one list. */
export function listMapConcatenator<Page, Item, Data = undefined>({
  getList,
  getItemId,
  getTotal,
  getData,
  hasMore,
  pageSize,
}: Readers<Page, Item, Data> & MoreFollows<Page>): Concatenator<Page, ListMap<Item, Data>> {
  return (previous, page, {pageNo}) => {
    const rows = getList(page) ?? [];
    const items = previous ? extensible(previous, rows.map(getItemId)) : {};
    const newIds: string[] = [];
    for (const row of rows) {
      const id = getItemId(row);
      // The server's list moves on between two pages; a row that comes again keeps its place.
      if (!Object.hasOwn(items, id)) newIds.push(id);
      items[id] = row;
    }
    const order = previous ? previous.order.concat(newIds) : newIds;
    longestOrder.set(items, order);
    const total = getTotal?.(page) ?? undefined;
    // Rows that were taken out while this page was on its way may have let others slip past it.
    const isBehind = previous !== null && previous.nextPage < pageNo;
    return {
      order,
      items,
      total: total || (previous?.total ?? total),
      hasMore:
        isBehind || (hasMore ? (hasMore(page) ?? false) : rows.length >= (pageSize ?? Infinity)),
      data: getData?.(page) as Data,
      // After rows have left, pages that were read before are asked for again.
      pageNo: Math.max(previous?.pageNo ?? 0, pageNo),
      nextPage: isBehind ? previous.nextPage : pageNo + 1,
      pageSize: pageSize ?? Math.max(previous?.pageSize ?? 0, rows.length),
    };
  };
}

/**
 * The list without a row that has left it on the server, too. All later rows have moved up there, so
 * the next page may be one that was already read.
 */
export function withoutItem<List extends ListMap<unknown>>(list: List, id: string): List {
  const order = list.order.filter(other => other !== id);
  if (order.length === list.order.length) return list;
  const {[id]: _left, ...items} = list.items;
  const total = list.total && list.total - 1;
  const nextPage = Math.min(list.nextPage, Math.floor(order.length / list.pageSize) + 1);
  return {...list, order, items, total, nextPage};
}

/** The first pages as they are now, and below them what followed there before. */
export function renewedAbove<List extends ListMap<unknown>>(renewed: List, old: List): List {
  const [before, now] = [new Set(old.order), new Set(renewed.order)];
  const last = renewed.order.findLast(id => before.has(id));
  const below = last === undefined ? old.order : old.order.slice(old.order.indexOf(last) + 1);
  return {
    ...old,
    total: renewed.total,
    data: renewed.data,
    order: [...renewed.order, ...below.filter(id => !now.has(id))],
    items: {...old.items, ...renewed.items},
  };
}

/** The list as it was when its first page had come. */
export const firstPageOf = <List extends ListMap<unknown>>(list: List): List =>
  list.order.length > list.pageSize
    ? {
        ...list,
        order: list.order.slice(0, list.pageSize),
        hasMore: true,
        pageNo: 1,
        nextPage: 2,
      }
    : list;
