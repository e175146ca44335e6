export {choose, chooseSeveral} from './choose';
export {Debounce, Throttle} from './delays';
export {FORM_ACTION, FormSelectDrawer, type FormSelectDrawerProps} from './FormSelectDrawer';
export {ItemSelect} from './ItemSelect';
export {matchesWords} from './matchesWords';
export {type QualifiedOption, Select, type SelectProps} from './Select';
export {
  SelectDrawer,
  type SelectDrawerProps,
  type SelectOption,
  type SelectValue,
} from './SelectDrawer';
export {
  getSelectionGroupType,
  SELECTION_GROUP_TYPE,
  type SelectionGroupState,
  type SelectionItem,
  type SelectionTypeName,
} from './selectionRules';
export {useDebouncedInput, useDelayedInput, useThrottledInput} from './useDelayedInput';
export {type SelectionActions, useSelectionGroup} from './useSelectionGroup';
