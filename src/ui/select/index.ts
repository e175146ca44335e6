export {Debounce, Throttle} from './delays';
export {matchesWords} from './matchesWords';
export {
  getSelectionGroupType,
  SELECTION_GROUP_TYPE,
  type SelectionGroupState,
  type SelectionItem,
  type SelectionTypeName,
} from './selectionRules';
export {useDebouncedInput, useDelayedInput, useThrottledInput} from './useDelayedInput';
export {type SelectionActions, useSelectionGroup} from './useSelectionGroup';
