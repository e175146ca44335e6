import {type OperationVariables, type TypedDocumentNode} from '@apollo/client';
import isEqual from 'fast-deep-equal';
import {cache, graphQLClient, query} from '@/runtime/graphql';
import {type RequestResult} from '@/runtime/net';
import {getSessionNumber, onUserReset} from '@/runtime/storage';
import {type AnyDocument, keepAsOneList} from './rootField';

/** A page that has come, and is not yet in its list. */
interface NewPage {
  hasMore: boolean;
  /**
   * Puts its rows in their place, but for those that have left meanwhile. What the list held from there
   * on is dropped.
   */
  join: () => void;
}

/**
 * The lists that one query gives in pages, each held in one piece by the GraphQL cache. `Filter` tells
 * them apart: the query's variables without those that name a page.
 */
export interface PagedList<Filter, Page, Row> {
  document: AnyDocument;
  pageSize: number;
  /** With them the cache finds the whole list. */
  getVariables: (filter: Filter) => OperationVariables;
  /** Nothing for a list that is not held. */
  getPage: (reply: unknown) => Page | undefined;
  getRows: (reply: unknown) => Row[];
  /** The rows that are held, without asking the server. */
  readRows: (filter: Filter) => Row[];
  fetchPage: (filter: Filter, pageNo: number) => Promise<RequestResult<NewPage>>;
  /**
   * Takes rows that have left on the server, too, out of every list that is held: one that opens again
   * would show them until it has loaded.
   */
  removeRows: (hasLeft: (row: Row) => boolean) => void;
}

type RowIn<Rows> = NonNullable<Rows> extends readonly (infer Row)[] ? Row : never;

/**
 * Says how the pages of a query make a list, for `useGQLPaginatedQuery`:
 *
 *     export const offers = pagedList(GET_OFFERS, {
 *       field: 'promotions_getPromotionsListV2',
 *       rows: 'list',
 *       pageSize: 10,
 *       getPageVariables: (pageNo, pageSize) => ({pageNo, offset: pageSize}),
 *       getHasMore: page => page.hasMore,
 *     });
 */
export function pagedList<
  Reply extends object,
  Variables extends object,
  Field extends keyof Reply & string,
  Rows extends keyof NonNullable<Reply[Field]> & string,
  PageNames extends keyof Variables,
>(
  typedDocument: TypedDocumentNode<Reply, Variables>,
  paging: {
    /** The root field of the reply, by its alias if it has one. */
    field: Field;
    /** What it calls its rows. */
    rows: Rows;
    pageSize: number;
    /** Pages count from 1. */
    getPageVariables: (pageNo: number, pageSize: number) => Pick<Variables, PageNames>;
    /** The server's word on more to come. Without it a full page promises more. */
    getHasMore?: (page: NonNullable<Reply[Field]>) => boolean | null | undefined;
  },
) {
  type Filter = Omit<Variables, PageNames>;
  type Page = NonNullable<Reply[Field]>;
  type Row = RowIn<Page[Rows]>;

  const {field, pageSize, getPageVariables, getHasMore} = paging;
  const document = typedDocument as unknown as AnyDocument;
  keepAsOneList(document, field, Object.keys(getPageVariables(1, pageSize)));

  const getVariables = (filter: Filter, pageNo = 1): OperationVariables => ({
    ...filter,
    ...getPageVariables(pageNo, pageSize),
  });
  const getPage = (reply: unknown) => (reply as Reply | null)?.[field] ?? undefined;
  const getRows = (reply: unknown) => (getPage(reply)?.[paging.rows] ?? []) as Row[];
  const readHeld = (filter: Filter) =>
    cache.readQuery({
      query: document,
      variables: getVariables(filter),
      // A field that the server left out is no reason to lose the rows.
      returnPartialData: true,
    });
  const write = (filter: Filter, page: Page | undefined, rows: Row[]) =>
    graphQLClient.writeQuery({
      query: document,
      variables: getVariables(filter),
      data: {[field]: {...page, [paging.rows]: rows}},
    });

  let held: Filter[] = [];
  /** What tells rows that have left, the newest last. */
  const removals: ((row: Row) => boolean)[] = [];
  onUserReset(() => (held = []));
  const list: PagedList<Filter, Page, Row> = {
    document,
    pageSize,
    getVariables: filter => getVariables(filter),
    getPage,
    getRows,
    readRows: filter => getRows(readHeld(filter)),

    async fetchPage(filter, pageNo) {
      const known = removals.length;
      const session = getSessionNumber();
      const {data, error} = await query(document, getVariables(filter, pageNo));
      const page = getPage(data);
      if (!page) return {error: error ?? {message: 'No list came'}};
      const rows = getRows(data);
      return {
        data: {
          hasMore: getHasMore ? !!getHasMore(page) : rows.length >= pageSize,
          join() {
            if (getSessionNumber() !== session) return;
            if (!held.some(other => isEqual(other, filter))) held.push(filter);
            const before = list.readRows(filter).slice(0, (pageNo - 1) * pageSize);
            const hasLeft = (row: Row) => removals.slice(known).some(tells => tells(row));
            write(filter, page, [...before, ...rows.filter(row => !hasLeft(row))]);
          },
        },
      };
    },

    removeRows(hasLeft) {
      removals.push(hasLeft);
      for (const filter of held) {
        const reply = readHeld(filter);
        const rows = getRows(reply);
        const staying = rows.filter(row => !hasLeft(row));
        if (staying.length < rows.length) write(filter, getPage(reply), staying);
      }
    },
  };
  return list;
}
