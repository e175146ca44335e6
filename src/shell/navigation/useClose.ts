import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

/**
 * For a screen that gives an answer to the one that opened it: tells the answer and goes back, once.
 * A second press while the screen closes does nothing more.
 */
export function useClose() {
  const navigation = useNavigation();
  const isClosed = useRef(false);
  return (tell: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    tell();
    navigation.goBack();
  };
}
