export {isRecord, parseJson, readRecord, safeStringify, type JsonRecord} from './json';
export {latestCall} from './latestCall';
export {mergeDeep} from './merge';
export {oneAtATime} from './oneAtATime';
export {outbox, type OutboxStore} from './outbox';
export {PerformanceLogger} from './PerformanceLogger';
export {sortByOrder} from './sortByOrder';
export {useAppState} from './useAppState';
export {useLatest} from './useLatest';
