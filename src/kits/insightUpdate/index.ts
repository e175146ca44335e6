export {type InsightUpdate, updateInsight} from './requests';
export {putStock, stockRejection} from './stockChange';
