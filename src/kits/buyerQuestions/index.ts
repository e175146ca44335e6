export {ShowMoreButton} from './links';
export {Flag, Question} from './Question';
export {type BuyerQnsStatus, getStatusMessage, isBuyerQnsStatus} from './status';
