import {type ReactElement, useRef, useState} from 'react';
import {fetchWarehouses, type PickupLocation, WarehouseSelect} from '@/kits/pickupLocations';
import {type RequestError, useRequest} from '@/runtime/net';
import {useLatest} from '@/runtime/util';
import {ModalDrawer, snackbar} from '@/ui/overlays';
import {LoadingDrawer} from './LoadingDrawer';
import {OtcModal} from './OtcModal';

interface Reports {
  /** The seller wants a code, or that of another warehouse. */
  onStart?: () => void;
  /** There was no warehouse to choose among. */
  onWithoutChoice?: (source: 'generateOTC' | 'changeLocation') => void;
  onSelect?: (location: PickupLocation) => void;
}

/** The way to the codes for the courier's agent: choose a warehouse, see its codes, go to another. */
export function usePickupOtc({onStart, onWithoutChoice, onSelect}: Reports) {
  const [{data}, {fetch, cancel}] = useRequest(fetchWarehouses);
  const held = useLatest(data ?? []);
  const [step, show] = useState<ReactElement>();
  const hide = () => show(undefined);
  /** Its codes were opened and not closed by their cross: the seller comes back to them. */
  const viewed = useRef<PickupLocation>(undefined);

  const fail = (text: string, error: RequestError | null) => {
    hide();
    snackbar.show({text, error});
  };

  const showCodes = (location: PickupLocation) => {
    viewed.current = location;
    show(
      <OtcModal
        selectedWh={location}
        onWhChange={() => void start(location)}
        onClose={() => {
          hide();
          viewed.current = undefined;
        }}
      />,
    );
  };

  /** Nothing when they can't be had, or the seller does not wait for them. */
  const loadLocations = async () => {
    if (held.current.length) return held.current;
    show(<LoadingDrawer />);
    const {data, error} = await fetch();
    if (error && error !== 'CANCELLED') {
      fail('Unable to load warehouses. Please try again.', error);
    }
    return data;
  };

  const choose = (locations: PickupLocation[], selected?: PickupLocation) =>
    show(
      <WarehouseSelect
        locations={locations}
        selected={selected}
        onSelect={location => {
          onSelect?.(location);
          showCodes(location);
        }}
        onCancel={() => {
          if (viewed.current) showCodes(viewed.current);
          else hide();
        }}
      />,
    );

  const start = async (selected?: PickupLocation) => {
    onStart?.();
    const locations = await loadLocations();
    if (!locations) return;
    if (locations.length > 1) return choose(locations, selected);
    onWithoutChoice?.(selected ? 'changeLocation' : 'generateOTC');
    if (locations.length) showCodes(locations[0]);
    else fail('No pickup warehouse found.', null);
  };

  const dismiss = () => {
    cancel();
    hide();
  };

  return {
    start: () => void start(),
    drawer: (
      <ModalDrawer isActive={step !== undefined} DrawerComponent={step} closeDrawer={dismiss} />
    ),
  };
}
