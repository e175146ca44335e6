import {useNavigation, useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {forgetSlips} from './functionsInParams';

/**
 * For a screen that gives an answer to the one that opened it: tells the answer and goes back, once.
 * A second press while the screen closes does nothing more, nor does the screen when a browser's way
 * forward leads to it again.
 */
export function useClose() {
  const navigation = useNavigation();
  const {params} = useRoute();
  const isClosed = useRef(false);
  return (tell: () => void) => {
    if (isClosed.current) return;
    isClosed.current = true;
    tell();
    forgetSlips(params);
    navigation.goBack();
  };
}
