export {type PickupLocation, useWarehouses} from './useWarehouses';
export {WarehouseSelect} from './WarehouseSelect';
