export {type ReturnLine} from './shared/requests.types';
