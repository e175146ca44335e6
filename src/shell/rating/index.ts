export {askForRating} from './askForRating';
export {type Pace} from './feedbackBackoff';
export {askToRateApp, showRating} from './showRating';
