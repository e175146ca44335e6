import {type TypedDocumentNode} from '@apollo/client';
import {query} from '@/runtime/graphql';
import {
  type Concatenator,
  type ListMap,
  listMapConcatenator,
  readReply,
  type RequestResult,
  usePaginationReq,
} from '@/runtime/net';

interface Page<Row> {
  rows: Row[];
  hasMore: boolean;
}

/**
 * The lists that one query gives in pages. `Filter` tells them apart: the query's variables without those
 * that name a page.
 */
export interface PagedList<Filter, Row> {
  fetchPage(pageNo: number, filter: Filter): Promise<RequestResult<Page<Row>>>;
  getItemId(row: Row): string;
  /** Tells `changeRow` and `removeRow` which lists are meant. */
  concatenator: Concatenator<Page<Row>, ListMap<Row, undefined>>;
}

type RowIn<Rows> = NonNullable<Rows> extends readonly (infer Row)[] ? Row : never;

/**
 * Says how the pages of a query make a list, for `useGQLPaginatedQuery`:
 *
 *     export const offers = pagedList(GET_OFFERS, {
 *       field: 'promotions_getPromotionsListV2',
 *       rows: 'list',
 *       getItemId: offer => offer.offerId,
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
  document: TypedDocumentNode<Reply, Variables>,
  paging: {
    /** The root field of the reply, by its alias if it has one. */
    field: Field;
    /** What it calls its rows. */
    rows: Rows;
    getItemId: (row: RowIn<NonNullable<Reply[Field]>[Rows]>) => string;
    pageSize: number;
    /** Of a row that has left, though the server may still tell of it. */
    isGone?: (row: RowIn<NonNullable<Reply[Field]>[Rows]>) => boolean;
    /** Pages count from 1. */
    getPageVariables: (pageNo: number, pageSize: number) => Pick<Variables, PageNames>;
    /** The server's word on more to come. Without it a full page promises more. */
    getHasMore?: (page: NonNullable<Reply[Field]>) => boolean | null | undefined;
  },
): PagedList<Omit<Variables, PageNames>, RowIn<NonNullable<Reply[Field]>[Rows]>> {
  type Row = RowIn<NonNullable<Reply[Field]>[Rows]>;
  const {field, getItemId, isGone = () => false, pageSize, getPageVariables, getHasMore} = paging;
  return {
    async fetchPage(pageNo, filter) {
      const variables = {...filter, ...getPageVariables(pageNo, pageSize)} as Variables;
      return readReply(await query(document, variables), reply => {
        const page = reply[field];
        if (!page) throw new Error('No list came');
        const rows = (page[paging.rows] ?? []) as Row[];
        return {rows, hasMore: getHasMore ? !!getHasMore(page) : rows.length >= pageSize};
      });
    },
    getItemId,
    concatenator: listMapConcatenator({
      getList: (page: Page<Row>) => page.rows.filter(row => !isGone(row)),
      getItemId,
      hasMore: page => page.hasMore,
      pageSize,
    }),
  };
}

/**
 * A list of GraphQL records that grows by pages, as `GQLPaginatedList` takes it:
 *
 *     const list = useGQLPaginatedQuery(offers);
 *     <GQLPaginatedList {...list} params={{tagName}} renderItem={...} />
 */
export const useGQLPaginatedQuery = <Filter, Row>({
  fetchPage,
  getItemId,
  concatenator,
}: PagedList<Filter, Row>) => ({
  ...usePaginationReq(fetchPage, {concatenator, isKept: true}),
  keyExtractor: getItemId,
});
