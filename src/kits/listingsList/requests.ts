import {type ListingRecord} from '@/kits/listings';
import {MakeRequest, type Optional} from '@/runtime/net';
import {type ListingsSearchParams} from './searchParams';

export const PAGE_SIZE = 10;

export type ListingsPage = Optional<{
  data: ListingRecord[];
  total: number;
  /** Missing: more follows. */
  hasMore: boolean;
}>;

export const fetchListingsList = (page: number, params: ListingsSearchParams) =>
  MakeRequest<ListingsPage>({
    method: 'post',
    changes: 'nothing if sent twice',
    path: '/listings/search',
    body: {pageNo: page - 1, pageSize: PAGE_SIZE, ...params},
  });
