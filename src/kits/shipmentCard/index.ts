export {Badges} from './Badges';
export {ItemChips} from './ItemChips';
export {OrderMessages} from './OrderMessages';
export {Line, ShippedProductCard, type ShippedProduct} from './ShippedProductCard';
export {ShipmentCard} from './ShipmentCard';
