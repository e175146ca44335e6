export {type ReturnLine, type RiskProfile} from './shared/requests.types';
