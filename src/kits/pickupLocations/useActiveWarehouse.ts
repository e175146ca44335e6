import {useEffect} from 'react';
import {useRequest} from '@/runtime/net';
import {useRenewal} from '@/runtime/renewal';
import {useChosen} from '@/runtime/util';
import {fetchWarehouses, type PickupLocation} from './fetchWarehouses';

/**
 * The seller's warehouses, and the one that a screen is about: the first, until another is chosen. They hardly
 * ever change, so what the screen asks about them begins with those of the last time.
 */
export function useActiveWarehouse() {
  const [{data, ...request}, {fetch}] = useRequest(
    fetchWarehouses,
    {cache: {id: 'warehouses', strategy: 'SWR', validity: '30d'}},
    {loading: true},
  );
  useEffect(() => void fetch(), [fetch]);
  useRenewal(fetch, !!request.error);
  const warehouses = data ?? [];
  const [chosen, choose] = useChosen(warehouses.map(({id}) => id));
  const active = warehouses.find(({id}) => id === chosen);
  return {
    ...request,
    reload: fetch,
    warehouses,
    active,
    choose: ({id}: PickupLocation) => choose(id),
  };
}

export type ActiveWarehouse = ReturnType<typeof useActiveWarehouse>;
