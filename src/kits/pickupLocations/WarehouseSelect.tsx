import {SelectDrawer} from '@/ui/select';
import {type PickupLocation} from './fetchWarehouses';

/** With more warehouses than this, the seller can search. */
const SHORT_LIST = 5;

interface WarehouseSelectProps {
  locations: PickupLocation[];
  selected?: PickupLocation;
  onSelect: (location: PickupLocation) => void;
  onCancel: () => void;
}

/** A drawer's content for choosing the warehouse whose codes are wanted. */
export const WarehouseSelect = ({
  locations,
  selected,
  onSelect,
  onCancel,
}: WarehouseSelectProps) => (
  <SelectDrawer
    title="Select Warehouse to Generate OTC"
    selectionType="SINGLE"
    options={locations}
    value={selected}
    searchable={locations.length > SHORT_LIST}
    onChange={location => location && onSelect(location)}
    onCancel={onCancel}
  />
);
