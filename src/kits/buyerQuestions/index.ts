export {ShowMoreButton} from './links';
export {Flag, Question} from './Question';
export {BUYER_QNS_STATUS, type BuyerQnsStatus, getStatusMessage, isBuyerQnsStatus} from './status';
