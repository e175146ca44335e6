import {type BackListener} from './backButton';

const listeners: BackListener[] = [];

/** Before the page hears of it: text boxes keep their keys to themselves. */
const capture = true;

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  const newestFirst = [...listeners].reverse();
  if (newestFirst.some(listener => listener())) event.preventDefault();
}

/** Escape is the browser's back button: the newest listener is asked first. */
export function onBackButton(listener: BackListener): () => void {
  if (listeners.length === 0) window.addEventListener('keydown', onKeyDown, capture);
  listeners.push(listener);
  return () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
    if (listeners.length === 0) window.removeEventListener('keydown', onKeyDown, capture);
  };
}

export const leaveApp = (): void => {};
