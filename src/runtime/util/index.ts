export {isRecord, parseJson, safeStringify, type JsonRecord} from './json';
export {latestCall, type LatestCall} from './latestCall';
export {mergeDeep} from './merge';
export {PerformanceLogger} from './PerformanceLogger';
export {useAppState} from './useAppState';
