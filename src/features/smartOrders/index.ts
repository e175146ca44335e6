export {type SmartOrder} from './records/smartOrder';
