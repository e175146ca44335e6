import {useLoad} from '@/runtime/net';
import {useLastKnown} from '@/runtime/storage';
import {useChosen} from '@/runtime/util';
import {fetchWarehouses, type PickupLocation} from './fetchWarehouses';

/** The seller's warehouses, and the one that a screen is about: the first, until another is chosen. */
export function useActiveWarehouse() {
  const {data, loading, error, reload} = useLoad(fetchWarehouses);
  const known = useLastKnown('warehouses', data);
  const warehouses = known ?? [];
  const [chosen, choose] = useChosen(warehouses.map(({id}) => id));
  return {
    loading: loading && !known,
    error: known ? null : error,
    reload,
    warehouses,
    active: warehouses.find(({id}) => id === chosen),
    choose: ({id}: PickupLocation) => choose(id),
  };
}

export type ActiveWarehouse = ReturnType<typeof useActiveWarehouse>;
