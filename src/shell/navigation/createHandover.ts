import {useState} from 'react';
import {onUserReset} from '@/runtime/storage';

/**
 * What a screen hands to the one that it opens and route parameters can't carry, such as functions:
 *
 *     export const stockChoice = createHandover<{onSubmit: (stock: number) => void}>();
 *
 *     stockChoice.give({onSubmit}); // then open the screen, where:
 *     const choice = stockChoice.useTaken(); // null after a browser's reload
 */
export function createHandover<Content>() {
  let held: Content | null = null;
  const give = (content: Content | null) => {
    held = content;
  };
  onUserReset(() => give(null));
  return {give, useTaken: () => useState(() => held)[0]};
}
