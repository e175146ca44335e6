export {type RecordKind, whileChanging} from './changes';
export {ShownRecords, useRenewal} from './useRenewal';
export {TabInFront, useReturn} from './useReturn';
