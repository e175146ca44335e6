import {type ListingsPage} from '@/kits/listings';
import {MakeRequest} from '@/runtime/net';
import {type ListingsSearchParams} from './searchParams';

export const PAGE_SIZE = 10;

export const fetchListingsList = (page: number, params: ListingsSearchParams) =>
  MakeRequest<ListingsPage>({
    method: 'post',
    changes: 'nothing',
    path: '/listings/search',
    body: {pageNo: page - 1, pageSize: PAGE_SIZE, ...params},
  });
