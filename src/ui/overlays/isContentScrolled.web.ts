import type {GestureResponderEvent} from 'react-native';

/** Whether the finger is on content that has been scrolled, and would scroll back. */
export function isContentScrolled({nativeEvent}: GestureResponderEvent): boolean {
  let element = nativeEvent.target as unknown as Element | null;
  while (element && element.scrollTop === 0) element = element.parentElement;
  return element !== null;
}
