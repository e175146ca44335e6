import {useState} from 'react';
import {useStore} from 'zustand';
import {createStore} from '@/runtime/storage';

/** `replaced`: another message took its place before the seller could read it or act on it. */
export type SnackbarDismissal = 'expired' | 'replaced' | 'closed' | 'action';

export interface SnackbarData {
  text: string;
  variant?: 'neutral' | 'positive' | 'negative';
  duration?: 'short' | 'medium' | 'long';
  /** Stays until its cross or its action is pressed or a newer message comes. */
  dismissable?: boolean;
  action?: {title: string; onPress: () => void};
  onDismiss?: (dismissal: SnackbarDismissal) => void;
  /** Five lines of text instead of two. */
  disableEllipsis?: boolean;
}

export interface SnackbarState {
  visible: boolean;
  data: SnackbarData;
}

export interface SnackbarActions {
  show: (data: SnackbarData) => void;
  hide: () => void;
}

/** Between hiding a message and showing the one that replaces it. */
const HIDE_DURATION = 250;

export const hiddenSnackbar: SnackbarState = {visible: false, data: {text: ''}};

function createSnackbar() {
  const store = createStore(hiddenSnackbar);
  let waiting: {data: SnackbarData; timer: ReturnType<typeof setTimeout>} | undefined;

  /** However a message ends, its caller hears of it once. */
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

  function display(data: SnackbarData) {
    waiting = undefined;
    store.setState({visible: true, data});
  }

  const actions: SnackbarActions = {
    show(request) {
      const data = reportedOnce(request);
      const {visible, data: shown} = store.getState();
      const replaced = waiting?.data ?? (visible ? shown : undefined);
      if (!replaced) {
        display(data);
        return;
      }
      clearTimeout(waiting?.timer);
      waiting = {data, timer: setTimeout(() => display(data), HIDE_DURATION)};
      replaced.onDismiss?.('replaced');
    },
    hide() {
      clearTimeout(waiting?.timer);
      waiting = undefined;
      store.setState({visible: false});
    },
  };

  return {store, actions};
}

/** A place for one message: the newest replaces what is shown, nothing queues. */
export function useSnackbarState(): [SnackbarState, SnackbarActions] {
  const [{store, actions}] = useState(createSnackbar);
  return [useStore(store), actions];
}
