export {type RecordKind, whileChanging} from './changes';
export {useInFront} from './useInFront';
export {ShownRecords, useRenewal} from './useRenewal';
export {TabInFront, useReturn} from './useReturn';
