import {useRequest} from '@/runtime/net';
import {fetchWarehouses} from './fetchWarehouses';

/** The seller's warehouses, once they have been asked for by `fetch`. */
export const useWarehouses = () => useRequest(fetchWarehouses, {}, {data: {locations: []}});
