export {getFontFamily, getFontFamilyFromWeight} from './faces';
export {PressableText} from './PressableText';
export {Text, type TextProps} from './Text';
export {fontStylesGn, TextType} from './textTypes';
