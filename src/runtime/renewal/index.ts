export {type RecordKind, renewAll, whileChanging, whileSettling} from './changes';
export {useInFront} from './useInFront';
export {ShownRecords, useRenewal} from './useRenewal';
export {TabInFront, useReturn} from './useReturn';
