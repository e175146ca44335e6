export {adsInsights} from './ads/adsInsights';
export {type AdsInsight} from './ads/requests.types';
export {COHORTS_LIST} from './cohorts';
export {dealtWith} from './dealtWith';
export {growthTargets, zentiqTargets} from './growthTargets';
export {inCohort, type InsightType} from './insightKind';
export {AverageSettlementValue} from './price/AverageSettlementValue';
export {priceSearch} from './price/priceInsights';
export {type PriceReco, type ValueTagConfig} from './price/priceReco';
export {PriceRecoCard} from './price/PriceRecoCard';
export {PriceRecoList} from './price/PriceRecoList';
export {type AverageSettlement} from './price/requests.types';
export {
  type PriceRecoTrackingMeta,
  priceRecoPageTracker,
  usePriceRecoTrackingContext,
  useRecoListTracker,
  PriceRecoTrackingProvider,
  WithPriceRecoTracking,
} from './price/tracking';
export {priceRecoTargets} from './price/trackingNames';
export {type PriceDecision} from './price/usePriceRecoActions';
export {usePriceRecoCards} from './price/usePriceRecoCards';
export {productOf} from './productOf';
export {RecoCard} from './RecoCard';
export {RecoCards, RecosLoading} from './RecoCards';
export {RecoIgnore} from './RecoIgnore';
export {RecoList, type RecoListProps} from './RecoList';
export {NOFSRecoList} from './stock/NOFSRecoList';
export {type StockInsight} from './stock/requests.types';
export {useSellerTier} from './sellerTier';
export {surelaneInsights} from './surelane/surelaneInsights';
export {useInsightActions} from './useInsightActions';
export {useInsightTypeSelection} from './useInsightTypeSelection';
