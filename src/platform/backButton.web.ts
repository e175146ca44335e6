import {type BackListener} from './backButton';

const listeners: BackListener[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.defaultPrevented) return;
  const newestFirst = [...listeners].reverse();
  if (newestFirst.some(listener => listener())) event.preventDefault();
}

/** Escape is the browser's back button: the newest listener is asked first. */
export function onBackButton(listener: BackListener): () => void {
  if (listeners.length === 0) window.addEventListener('keydown', onKeyDown);
  listeners.push(listener);
  return () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
    if (listeners.length === 0) window.removeEventListener('keydown', onKeyDown);
  };
}

export const leaveApp = (): void => {};
