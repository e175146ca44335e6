export {openSupport} from './openSupport';
export {type MenuEntry, TrackedMenu} from './TrackedMenu';
