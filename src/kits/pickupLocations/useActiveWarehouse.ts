import {useState} from 'react';
import {useLoad} from '@/runtime/net';
import {fetchWarehouses, type PickupLocation} from './fetchWarehouses';

/** The seller's warehouses, and the one that a screen is about: the first, until another is chosen. */
export function useActiveWarehouse() {
  const {data, loading, error, reload} = useLoad(fetchWarehouses);
  const [chosen, choose] = useState<PickupLocation>();
  const warehouses = data?.locations ?? [];
  const active = warehouses.find(({id}) => id === chosen?.id) ?? warehouses.at(0);
  return {loading, error, reload, warehouses, active, choose};
}

export type ActiveWarehouse = ReturnType<typeof useActiveWarehouse>;
