import {type ReturnItem} from '@/kits/returns';
import {listMapConcatenator, type RequestResult, usePaginationReq} from '@/runtime/net';
import {type ReturnsPage} from './requests';

const concatenator = listMapConcatenator<ReturnsPage, ReturnItem>({
  getList: page => page.returns,
  getItemId: item => item.return_id ?? '',
  getTotal: page => page.total_count,
  hasMore: page => page.has_more,
});

/** Returns, page by page, from wherever `fetchPage` has them. */
export const useReturnPages = <Query>(
  fetchPage: (pageNo: number, query: Query) => Promise<RequestResult<ReturnsPage>>,
) => usePaginationReq(fetchPage, {concatenator, isKept: true});

export type ReturnPages<Query> = ReturnType<typeof useReturnPages<Query>>;
