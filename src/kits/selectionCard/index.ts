export {SelectionRecommendationCard} from './SelectionRecommendationCard';
export {type SelectionImpact} from './requests.types';
export {useSelectionCard} from './useSelectionCard';
