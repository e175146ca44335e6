export {Badges} from './Badges';
export {ItemChips} from './ItemChips';
export {OrderMessages} from './OrderMessages';
export {Line, ProductCard, type ShippedProduct} from './ProductCard';
export {ShipmentCard} from './ShipmentCard';
