export {SelectionRecommendationCard} from './SelectionRecommendationCard';
export {type SelectionImpact, useSelectionCard} from './useSelectionCard';
