import {useLoad} from '@/runtime/net';
import {useChosen} from '@/runtime/util';
import {fetchWarehouses, type PickupLocation} from './fetchWarehouses';

/** The seller's warehouses, and the one that a screen is about: the first, until another is chosen. */
export function useActiveWarehouse() {
  const {data, ...request} = useLoad(fetchWarehouses);
  const warehouses = data ?? [];
  const [chosen, choose] = useChosen(warehouses.map(({id}) => id));
  const active = warehouses.find(({id}) => id === chosen);
  return {...request, warehouses, active, choose: ({id}: PickupLocation) => choose(id)};
}

export type ActiveWarehouse = ReturnType<typeof useActiveWarehouse>;
