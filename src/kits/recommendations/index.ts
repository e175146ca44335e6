export {adsInsights} from './ads/adsInsights';
export {type AdsInsight} from './ads/requests.types';
export {COHORTS_LIST} from './cohorts';
export {growthTargets, zentiqTargets} from './growthTargets';
export {type InsightKind, type InsightType} from './insightKind';
export {AverageSettlementValueBottomSheet} from './price/AverageSettlementValueBottomSheet';
export {priceInsights} from './price/priceInsights';
export {type AverageSettlement, type PriceReco, type ValueTagConfig} from './price/priceReco';
export {PriceRecoCard} from './price/PriceRecoCard';
export {PriceRecoList} from './price/PriceRecoList';
export {type PriceInsight} from './price/requests.types';
export {
  priceRecoPageTracker,
  usePriceRecommendationsNavigator,
  usePriceRecoTracker,
  usePriceRecoTrackingContext,
  useRecoListTracker,
  WithPriceRecoTracking,
} from './price/tracking';
export {priceRecoTargets} from './price/trackingNames';
export {usePriceRecoActions} from './price/usePriceRecoActions';
export {productOf} from './productOf';
export {RecoCard, type RecoLabel, type RecoLine} from './RecoCard';
export {RecoIgnore} from './RecoIgnore';
export {RecoList, type RecoListProps} from './RecoList';
export {removeInsights} from './removeInsights';
export {NOFSRecoList} from './stock/NOFSRecoList';
export {type StockInsight} from './stock/requests.types';
export {type SurelaneInsight} from './surelane/requests.types';
export {surelaneInsights} from './surelane/surelaneInsights';
export {useInsightTypeSelection} from './useInsightTypeSelection';
export {closeGap, type RecoActions, useRecoActions} from './useRecoActions';
