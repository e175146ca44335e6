export {updateInsight} from './requests';
export {type InsightUpdateMutationVariables} from './requests.types';
export {putStock, stockRejection} from './stockChange';
