export {askForRating} from './askForRating';
export {FeatureRating} from './FeatureRating';
export {type Pace} from './feedbackBackoff';
export {onRatingsSelected} from './onRatingsSelected';
export {OrvantaRating} from './OrvantaRating';
export {showRating} from './showRating';
