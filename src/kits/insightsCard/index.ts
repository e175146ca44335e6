export {InfoCardLoading, InsightsCard, type InsightsCardData} from './InsightsCard';
