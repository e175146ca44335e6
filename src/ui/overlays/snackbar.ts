import {createStore, useStore} from '@/runtime/storage';

/** `replaced`: another message took its place before the seller could read it or act on it. */
export type SnackbarDismissal = 'expired' | 'replaced' | 'closed' | 'action';

export interface SnackbarData {
  text: string;
  variant?: 'neutral' | 'positive' | 'negative';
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

export interface SnackbarState {
  visible: boolean;
  data: SnackbarData;
}

/** Between hiding a message and showing the one that replaces it. */
const HIDE_DURATION = 250;
/** Between a message's appearance and the start of its countdown. */
const SHOW_DURATION = 250;
const durationsInMs = {short: 4000, medium: 7000, long: 10000};

type Timer = ReturnType<typeof setTimeout>;

const store = createStore<SnackbarState>({visible: false, data: {text: ''}});
let countdown: Timer | undefined;
let shownAt = 0;
let next: {data: SnackbarData; timer: Timer} | undefined;

/** A caller hears once how its message has ended; nothing where `hide` takes it away. */
function reportedOnce(request: SnackbarData): SnackbarData {
  const {action} = request;
  let acted = false;
  let dismissed = false;
  const data: SnackbarData = {
    ...request,
    action: action && {
      ...action,
      onPress() {
        acted = true; // An action may show the next message: it still counts as taken.
        action.onPress();
      },
    },
    onDismiss(dismissal) {
      if (dismissed) return;
      dismissed = true;
      request.onDismiss?.(acted ? 'action' : dismissal);
      if (store.getState().data === data) store.setState({visible: false});
    },
  };
  return data;
}

function startCountdown(delay = 0) {
  clearTimeout(countdown);
  const {visible, data} = store.getState();
  if (!visible || data.dismissable) return;
  const end = () => data.onDismiss?.('expired');
  countdown = setTimeout(end, delay + durationsInMs[data.duration ?? 'short']);
}

function display(data: SnackbarData) {
  next = undefined;
  shownAt = Date.now();
  store.setState({visible: true, data});
  startCountdown(SHOW_DURATION);
}

/** What is told in the very moment of a change is about what comes, not about what was there before. */
const isNew = () => Date.now() - shownAt < SHOW_DURATION;

/** The app's message strip, from screens as from plain functions: the newest replaces what is shown. */
export const snackbar = {
  show(request: SnackbarData): void {
    const data = reportedOnce(request);
    const {visible, data: shown} = store.getState();
    const replaced = next?.data ?? (visible ? shown : undefined);
    if (!replaced) {
      display(data);
      return;
    }
    clearTimeout(next?.timer);
    next = {data, timer: setTimeout(() => display(data), HIDE_DURATION)};
    replaced.onDismiss?.('replaced');
  },
  hide(): void {
    clearTimeout(countdown);
    clearTimeout(next?.timer);
    next = undefined;
    store.setState({visible: false});
  },
  /** The seller does the next thing: what was told before is over, unless it waits for a decision. */
  goOn(): void {
    const {visible, data} = store.getState();
    if (visible && !data.dismissable) snackbar.hide();
  },
  /** An overlay has opened. */
  goOnAbove: () => isNew() || snackbar.goOn(),
  /** Another screen is in front. */
  leaveScreen(): void {
    const {visible, data} = store.getState();
    if (visible && !data.isAppWide && !isNew()) snackbar.hide();
  },
};

export const useSnackbar = () => [useStore(store, state => state), snackbar] as const;

/** A finger on the message holds it. Lifted, it gives the message its full time again. */
export const holdSnackbar = () => clearTimeout(countdown);
export const releaseSnackbar = () => startCountdown();
