import type {GestureResponderEvent} from 'react-native';

/** On phones a list takes the finger that scrolls it by itself: no swipe begins there. */
export const isContentScrolled = (_event: GestureResponderEvent): boolean => false;
