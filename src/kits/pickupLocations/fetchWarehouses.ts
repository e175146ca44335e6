import {MakeRequest, readReply} from '@/runtime/net';

interface ServerLocation {
  location_id: string;
  details: {location_name: string};
}

/** A warehouse of the seller's, where parcels are picked up and returns arrive. */
export interface PickupLocation extends Omit<ServerLocation, 'details'> {
  id: string;
  /** Its name. */
  label: string;
  data: ServerLocation['details'];
}

export const transformWarehouseList = (locations: readonly ServerLocation[]): PickupLocation[] =>
  locations.map(({details, ...location}) => ({
    ...location,
    id: location.location_id,
    label: details.location_name,
    data: details,
  }));

export const fetchWarehouses = async () =>
  readReply(
    await MakeRequest<{locations: ServerLocation[]}>({path: 'user/location/pickup'}),
    ({locations}) => ({locations: transformWarehouseList(locations)}),
  );
