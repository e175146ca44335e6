export {Flag, Question} from './Question';
export {ShowMoreButton} from './ShowMoreButton';
export {type BuyerQnsStatus, getStatusMessage, toBuyerQnsStatus} from './status';
