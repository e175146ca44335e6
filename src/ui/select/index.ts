export {choose, chooseSeveral} from './choose';
export {Throttle} from './delays';
export {FORM_ACTION, FormSelectDrawer} from './FormSelectDrawer';
export {ItemSelect} from './ItemSelect';
export {type QualifiedOption, Select} from './Select';
export {SelectDrawer} from './SelectDrawer';
export {useDebouncedInput, useThrottledInput} from './useDelayedInput';
