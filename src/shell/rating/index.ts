export {askForRating} from './askForRating';
export {FeatureRating} from './FeatureRating';
export {onRatingsSelected} from './onRatingsSelected';
export {OrvantaFeedback} from './OrvantaFeedback';
export {OrvantaRating} from './OrvantaRating';
