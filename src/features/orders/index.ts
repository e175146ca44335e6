export {OrdersScreen} from './OrdersStack';
