export {adsInsights} from './ads/adsInsights';
export {type AdsInsight} from './ads/requests.types';
export {COHORTS_LIST} from './cohorts';
export {growthTargets, zentiqTargets} from './growthTargets';
export {inCohort, type InsightKind, type InsightType, textMatch} from './insightKind';
export {AverageSettlementValue} from './price/AverageSettlementValue';
export {priceInsights, priceSearch} from './price/priceInsights';
export {type PriceReco, type ValueTagConfig} from './price/priceReco';
export {PriceRecoCard} from './price/PriceRecoCard';
export {PriceRecoList} from './price/PriceRecoList';
export {type AverageSettlement, type PriceInsight} from './price/requests.types';
export {
  type PriceRecoTrackingMeta,
  priceRecoPageTracker,
  usePriceRecommendationsNavigator,
  usePriceRecoTracker,
  usePriceRecoTrackingContext,
  useRecoListTracker,
  PriceRecoTrackingProvider,
  WithPriceRecoTracking,
} from './price/tracking';
export {priceRecoCardTargets, priceRecoTargets} from './price/trackingNames';
export {type PriceDecision} from './price/usePriceRecoActions';
export {usePriceRecoCards} from './price/usePriceRecoCards';
export {productOf} from './productOf';
export {RecoCard, type RecoLabel, type RecoLine} from './RecoCard';
export {RecoCards} from './RecoCards';
export {RecoIgnore} from './RecoIgnore';
export {RecoList, type RecoListProps} from './RecoList';
export {removeInsights} from './removeInsights';
export {NOFSRecoList} from './stock/NOFSRecoList';
export {type StockInsight} from './stock/requests.types';
export {type SurelaneInsight} from './surelane/requests.types';
export {getSellerTier, useSellerTier} from './sellerTier';
export {surelaneInsights} from './surelane/surelaneInsights';
export {useInsightTypeSelection} from './useInsightTypeSelection';
export {closeGap, type RecoActions, useRecoActions} from './useRecoActions';
