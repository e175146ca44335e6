import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {onUserReset} from '@/runtime/storage';

/**
 * What a screen hands to the one that it opens and route parameters can't carry, such as functions:
 *
 *     export const stockChoice = createHandover<{onSubmit: (stock: number) => void}>();
 *
 *     stockChoice.give({onSubmit}); // then open the screen, where:
 *     const choice = stockChoice.useTaken(); // null after a browser's reload
 *     const finish = stockChoice.useFinish();
 *     const submit = () => finish(() => choice.onSubmit(stock));
 */
export function createHandover<Content>() {
  let held: Content | null = null;
  const give = (content: Content | null) => {
    held = content;
  };
  onUserReset(() => give(null));

  /** Tells the opener and goes back, once: a second press while the screen closes does nothing more. */
  const useFinish = () => {
    const navigation = useNavigation();
    const isFinished = useRef(false);
    return (tell: () => void) => {
      if (isFinished.current) return;
      isFinished.current = true;
      // Nor does the screen when a browser's way forward leads to it again.
      give(null);
      tell();
      navigation.goBack();
    };
  };
  return {give, useTaken: () => useState(() => held)[0], useFinish};
}
