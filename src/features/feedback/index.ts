export {FeedbackScreen} from './FeedbackScreen';
