import {type ReturnItem} from '@/kits/returns';
import {MakeRequest} from '@/runtime/net';

/** Finds returns by the code on their label. */
export const fetchReturns = (search_term: string) =>
  MakeRequest<{count?: number | null; returns?: ReturnItem[] | null}>({
    path: '/returns',
    params: {search_term},
  });
