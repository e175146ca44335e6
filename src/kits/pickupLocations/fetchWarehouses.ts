import {MakeRequest, readReply} from '@/runtime/net';

interface ServerLocation {
  location_id: string;
  details: {location_name: string};
}

/** A warehouse of the seller's, where parcels are picked up and returns arrive. */
export interface PickupLocation {
  id: string;
  /** Its name. */
  label: string;
}

export const transformWarehouseList = (locations: readonly ServerLocation[]): PickupLocation[] =>
  locations.map(({location_id, details}) => ({id: location_id, label: details.location_name}));

export const fetchWarehouses = async () =>
  readReply(
    await MakeRequest<{locations: ServerLocation[]}>({path: 'user/location/pickup'}),
    ({locations}) => transformWarehouseList(locations),
  );
