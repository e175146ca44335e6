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
   * Puts its rows in their place. What the list held from there on is dropped, unless its rows below
   * stand until they have come anew, too.
   */
  join: (belowStands?: boolean) => void;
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
  /** For rows that the seller has changed: every list that is held shows it at once. */
  changeRows(change: (row: Row) => Row): void;
  /** For rows that have left on the server, too. */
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
  onUserReset(() => (held = []));
  /** What the seller has changed, the newest last. */
  const changes: ((rows: Row[]) => Row[])[] = [];
  const change = (changeRows: (rows: Row[]) => Row[]) => {
    changes.push(changeRows);
    for (const filter of held) {
      const reply = readHeld(filter);
      const rows = getRows(reply);
      const changed = changeRows(rows);
      if (!isEqual(changed, rows)) write(filter, getPage(reply), changed);
    }
  };
  const list: PagedList<Filter, Page, Row> = {
    document,
    pageSize,
    getVariables: filter => getVariables(filter),
    getPage,
    getRows,
    readRows: filter => getRows(readHeld(filter)),

    async fetchPage(filter, pageNo) {
      const known = changes.length;
      const session = getSessionNumber();
      const {data, error} = await query(document, getVariables(filter, pageNo));
      const page = getPage(data);
      if (!page) return {error: error ?? {message: 'No list came'}};
      const rows = getRows(data);
      return {
        data: {
          hasMore: getHasMore ? !!getHasMore(page) : rows.length >= pageSize,
          join(belowStands = false) {
            if (getSessionNumber() !== session) return;
            if (!held.some(other => isEqual(other, filter))) held.push(filter);
            const old = list.readRows(filter);
            const above = old.slice(0, (pageNo - 1) * pageSize);
            // Of what has changed meanwhile the server didn't know yet.
            const changed = changes
              .slice(known)
              .reduce((newest, changeRows) => changeRows(newest), rows);
            const isOther = (row: Row) => !changed.some(newest => isEqual(newest, row));
            const below = belowStands ? old.slice(pageNo * pageSize).filter(isOther) : [];
            write(filter, page, [...above, ...changed, ...below]);
          },
        },
      };
    },

    changeRows: changeOne => change(rows => rows.map(changeOne)),
    removeRows: hasLeft => change(rows => rows.filter(row => !hasLeft(row))),
  };
  return list;
}
