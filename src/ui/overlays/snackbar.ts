import {onNewTry} from '@/runtime/net';
import {createStore, onUserReset, useStore} from '@/runtime/storage';

/** `replaced`: another message took its place before the seller acted on it. */
export type SnackbarDismissal = 'expired' | 'replaced' | 'closed' | 'action';

interface Words {
  text: string;
  duration?: 'short' | 'medium' | 'long';
  /** Waits for a decision: its cross or its action. Only leaving the screen or a newer message ends it, too. */
  dismissable?: boolean;
  /** About the app, not about the screen: it stays when the seller leaves that. */
  isAppWide?: boolean;
  action?: {title: string; onPress: () => void};
  onDismiss?: (dismissal: SnackbarDismissal) => void;
  /** Five lines of text instead of two. */
  disableEllipsis?: boolean;
}

interface Outcome extends Words {
  variant?: 'neutral' | 'positive';
}

interface Failure extends Words {
  variant?: 'negative';
  /** What went wrong: a new try of it takes the message away. Null where nothing was asked of the server. */
  error: unknown;
}

/** A red message says what it is about. */
export type SnackbarData = Outcome | Failure;

export interface SnackbarState {
  visible: boolean;
  data: SnackbarData;
}

/** Between hiding a message and showing the next one. */
const HIDE_DURATION = 250;
/** Between a message's appearance and the start of its countdown. */
const SHOW_DURATION = 250;
/** A finger that stays longer reads. */
const TAP = 300;
const durationsInMs = {short: 4000, medium: 7000, long: 10000};

export const isFailure = (data: SnackbarData): data is Failure => 'error' in data;

const store = createStore<SnackbarState>({visible: false, data: {text: ''}});
/** The first one is shown, or about to be. */
let messages: readonly SnackbarData[] = [];
/** Until the next message comes, or the shown one could be read. */
let timer: ReturnType<typeof setTimeout> | undefined;
let wasRead = false;
let shownAt = 0;
let endsAt = 0;
let heldAt = 0;

/** A caller hears once how its message has ended; nothing where it is taken away. */
function messageOf(request: SnackbarData): SnackbarData {
  const {action} = request;
  let acted = false;
  let dismissed = false;
  const remove = () => takeAway(other => other === message);
  const message: SnackbarData = {
    ...request,
    action: action && {
      ...action,
      onPress() {
        acted = true; // An action may show the next message: it still counts as taken.
        remove();
        action.onPress();
      },
    },
    onDismiss(dismissal) {
      if (dismissed) return;
      dismissed = true;
      request.onDismiss?.(acted ? 'action' : dismissal);
      remove();
    },
  };
  return message;
}

function takeAway(isOver: (message: SnackbarData) => boolean) {
  const [shown] = messages;
  messages = messages.filter(message => !isOver(message));
  if (messages[0] === shown) return;
  clearTimeout(timer);
  store.setState({visible: false});
  if (messages.length > 0) timer = setTimeout(display, HIDE_DURATION);
}

function display() {
  const [data] = messages;
  shownAt = performance.now();
  wasRead = false;
  store.setState({visible: true, data});
  startCountdown(SHOW_DURATION);
}

function startCountdown(delay = 0) {
  if (!store.getState().visible) return;
  clearTimeout(timer);
  const [{duration = 'short'}] = messages;
  endsAt = performance.now() + delay + durationsInMs[duration];
  timer = setTimeout(endReading, endsAt - performance.now());
}

function endReading() {
  const [{dismissable, onDismiss}, next] = messages;
  wasRead = true;
  if (!dismissable) onDismiss?.('expired');
  else if (next) onDismiss?.('replaced');
}

/** What went wrong stays until it could be read. The same told again is nothing else to read. */
function givesWay(message: SnackbarData, newer: SnackbarData): boolean {
  if (!isFailure(message) || (wasRead && message === messages[0])) return true;
  return message.text === newer.text && !message.action;
}

/** The app's message strip, from screens as from plain functions. */
export const snackbar = {
  show(request: SnackbarData): void {
    const message = messageOf(request);
    const last = messages.at(-1);
    messages = [...messages, message];
    if (!last) display();
    else if (givesWay(last, message)) last.onDismiss?.('replaced');
  },
  hide: (): void => takeAway(() => true),
  /** Another screen is in front: what waits there for a decision has nothing to wait for any more. */
  leaveScreen(): void {
    // What is told in the very moment of a change is about what comes.
    if (performance.now() - shownAt < SHOW_DURATION) return;
    takeAway(({dismissable, isAppWide}) => !!dismissable && !isAppWide);
  },
};

onUserReset(snackbar.hide);
onNewTry(isAbout => takeAway(message => isFailure(message) && isAbout(message.error)));

export const useSnackbar = () => [useStore(store, state => state), snackbar] as const;

/** A finger on the message holds it. Lifted, it gives the message its full time again. */
export function holdSnackbar() {
  heldAt = performance.now();
  clearTimeout(timer);
}

/** A short tap was meant for what lies beneath: the message goes when it would have gone without it. */
export function releaseSnackbar() {
  if (performance.now() - heldAt >= TAP) return startCountdown();
  if (store.getState().visible)
    timer = setTimeout(endReading, Math.max(0, endsAt - performance.now()));
}
