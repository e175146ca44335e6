export {updateInsight} from './requests';
export {type InsightUpdateMutationVariables} from './requests.types';
export {stockChange, stockRejection} from './stockChange';
