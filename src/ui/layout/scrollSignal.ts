import {createContext} from 'react';

const INTERVAL = 100;

interface ScrollSignal {
  /** For the scroll view's `onScroll`. */
  send: () => void;
  listen: (listener: () => void) => () => void;
}

/** Tells those inside a scroll view that it has moved: at intervals while it does, and at the end. */
export function createScrollSignal(): ScrollSignal {
  const listeners = new Set<() => void>();
  let isWaiting = false;
  return {
    send() {
      if (isWaiting || !listeners.size) return;
      isWaiting = true;
      setTimeout(() => {
        isWaiting = false;
        listeners.forEach(listener => listener());
      }, INTERVAL);
    },
    listen(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/** Around the content of a scroll view. */
export const ScrollSignalContext = createContext<ScrollSignal | null>(null);
