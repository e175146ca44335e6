export {SelectionRecommendationCard} from './SelectionRecommendationCard';
export {useSelectionCard} from './useSelectionCard';
