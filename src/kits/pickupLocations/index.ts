export {type PickupLocation, useSmartOrdersLocations} from './useSmartOrdersLocations';
export {WarehouseSelect} from './WarehouseSelect';
