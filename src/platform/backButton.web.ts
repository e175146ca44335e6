import {type BackListener} from './backButton';

const listeners: BackListener[] = [];

const isDealtWith = () => [...listeners].reverse().some(listener => listener());

let isKeyTaken = false;

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape') return;
  isKeyTaken = isDealtWith();
  if (isKeyTaken) event.preventDefault();
}

/** The drawer's library listens to the key by itself, when it comes up. */
function onKeyUp(event: KeyboardEvent) {
  if (event.key === 'Escape' && isKeyTaken) event.stopPropagation();
}

/** The app's own steps back through its history are no press of the seller's. */
function onNavigate(event: NavigateEvent) {
  const {navigationType, destination, userInitiated, cancelable} = event;
  const here = window.navigation.currentEntry?.index ?? 0;
  const isBack = navigationType === 'traverse' && userInitiated && destination.index < here;
  if (!isBack || !cancelable) return;
  event.preventDefault();
  // Called off first: until then, a listener's own step back would start from where this one leads.
  setTimeout(() => isDealtWith() || window.history.back(), 0);
}

/** Before the page hears of it: text boxes keep their keys to themselves. */
const capture = true;

function listen() {
  window.addEventListener('keydown', onKeyDown, capture);
  window.addEventListener('keyup', onKeyUp, capture);
  window.navigation?.addEventListener('navigate', onNavigate);
}

function stopListening() {
  window.removeEventListener('keydown', onKeyDown, capture);
  window.removeEventListener('keyup', onKeyUp, capture);
  window.navigation?.removeEventListener('navigate', onNavigate);
}

/** In a browser that is its Back and the Escape key. The newest listener is asked first. */
export function onBackButton(listener: BackListener): () => void {
  if (listeners.length === 0) listen();
  listeners.push(listener);
  return () => {
    const at = listeners.indexOf(listener);
    if (at >= 0) listeners.splice(at, 1);
    if (listeners.length === 0) stopListening();
  };
}

export const leaveApp = (): void => {};
