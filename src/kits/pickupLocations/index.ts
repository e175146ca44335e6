export {fetchWarehouses, type PickupLocation} from './fetchWarehouses';
export {type ActiveWarehouse, useActiveWarehouse} from './useActiveWarehouse';
export {WarehousePill} from './WarehousePill';
export {WarehouseSelect} from './WarehouseSelect';
