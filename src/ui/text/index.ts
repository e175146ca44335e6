export {getFontFamily, getFontFamilyFromWeight} from './faces';
export {Text, type TextProps} from './Text';
export {fontStylesGn, TextType} from './textTypes';
