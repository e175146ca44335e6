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

/**
 * A browser lets nobody call off a step to another page. Where one lies beneath, a step of this page comes
 * between, which the seller never stops at.
 */
function keepStepBetween() {
  const {navigation, history} = window;
  const here = navigation?.currentEntry?.index;
  if (here === undefined || navigation.entries()[here - 1]?.sameDocument) return;
  navigation.updateCurrentEntry({state: {isBetween: true}});
  history.pushState(history.state, '');
}

const isBetween = ({destination}: NavigateEvent) =>
  !!(destination.getState() as {isBetween?: boolean} | undefined)?.isBetween;

function onNavigate(event: NavigateEvent) {
  const {navigationType, destination, userInitiated, cancelable} = event;
  const here = window.navigation.currentEntry?.index ?? 0;
  if (navigationType !== 'traverse' || destination.index >= here) return;
  // The app's own steps back through its history are no press of the seller's.
  if (userInitiated && cancelable) {
    event.preventDefault();
    const steps = isBetween(event) ? 2 : 1;
    // Called off first: until then, a listener's own step back would start from where this one leads.
    setTimeout(() => isDealtWith() || window.history.go(-steps), 0);
  } else if (isBetween(event)) {
    setTimeout(() => window.history.back(), 0);
  }
}

/** Before the page hears of it: text boxes keep their keys to themselves. */
const capture = true;

function listen() {
  window.addEventListener('keydown', onKeyDown, capture);
  window.addEventListener('keyup', onKeyUp, capture);
  keepStepBetween();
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
