export {getFontFamily} from './faces';
export {LinkText} from './LinkText';
export {PressableText} from './PressableText';
export {Text, type TextProps} from './Text';
export {TextType} from './textTypes';
