export {fetchWarehouses, type PickupLocation} from './fetchWarehouses';
export {type ActiveWarehouse, useActiveWarehouse} from './useActiveWarehouse';
export {useWarehouses} from './useWarehouses';
export {WarehousePill} from './WarehousePill';
export {WarehouseSelect} from './WarehouseSelect';
