export {Checkbox, CheckboxItem, RadioBtn} from './Checkbox';
export {Chevron} from './Chevron';
export {CloseIconCircular} from './CloseIconCircular';
export {createIcon, createPressableIcon, type IconProps} from './createIcon';
export * from './glyphs';
export {ImageIcon} from './ImageIcon';
