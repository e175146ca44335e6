import {type NavigationAction, useNavigation, usePreventRemove} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {navigationRef} from '@/runtime/links';
import {wordsOf} from '@/runtime/net';
import {getSellerData, unsavedWork} from '@/runtime/stores';
import {useLatest} from '@/runtime/util';
import {confirm} from '../overlays/alert';
import {snackbar} from '../overlays/snackbar';

const mayDiscard = () =>
  confirm({
    title: 'Discard your changes?',
    message: 'What you have entered will be lost. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });

/** What the seller was writing under this name when they were last called away from it. */
export function useKept<Work>(name: string): Work | undefined {
  const [kept] = useState(() => unsavedWork.of(name));
  return kept === undefined ? undefined : (JSON.parse(kept) as Work);
}

/**
 * Keeps what is being written until it has an end, whatever closes it: for a drawer that is tapped away.
 * What has a screen takes `useUnsaved`.
 */
export function useKeeping(name: string, work: unknown): {written?: string; forget: () => void} {
  const written = work === undefined ? undefined : JSON.stringify(work);
  // A form that is still loading has not begun with what is kept for it.
  const hasBegun = useRef(false);
  useEffect(() => {
    if (written !== undefined) unsavedWork.keep(name, written);
    else if (hasBegun.current) unsavedWork.forget(name);
    hasBegun.current ||= written !== undefined;
  }, [name, written]);
  return {written, forget: () => unsavedWork.forget(name)};
}

interface Unsaved {
  /** Of what is written, and for which record: 'reply/CLM1'. */
  name: string;
  /** What would be lost now, as plain data. Without it nobody is asked. */
  work?: unknown;
  /** In words of its own; true gives the work up, "kept" leaves it for the next visit. */
  ask?: () => Promise<boolean | 'kept'>;
}

/** Told to a seller who has gone on to other things, also by the form itself: with what has failed. */
function tellElsewhere(title: string | undefined, failure: unknown) {
  const words = wordsOf(failure, 'What you have entered is still there.');
  const error = {...(failure as object), message: `“${title}” was not sent. ${words}`};
  snackbar.show({text: error.message, error});
  return error;
}

/** To somewhere; all other ways only lead out of the screen that they began on. */
const leadsOn = (way?: NavigationAction) => way?.type === 'NAVIGATE' || way?.type === 'RESET';

/**
 * Half-written work on a screen. Whatever closes the screen asks first: an arrow, a swipe, a tab, a
 * link. What nobody can ask about, as when the session or the app ends, stays on the phone for the
 * next visit:
 *
 *     const kept = useKept<Reply>(`reply/${id}`);
 *     const [text, setText] = useState(kept?.text ?? '');
 *     const {send} = useUnsaved({name: `reply/${id}`, work: text ? {text} : undefined});
 *     const {error} = await send(() => submitReply(id, text));
 *
 * What is on its way can't be given up: whoever wants away meanwhile goes once it was sent, and stays
 * where it was refused. `end` is for what ends in another way.
 */
export function useUnsaved({name, work, ask = mayDiscard}: Unsaved) {
  const navigation = useNavigation();
  const {written, forget} = useKeeping(name, work);
  const latest = useLatest({written, forget});
  /** The newest way out that waits, for an answer of the seller's or of the server's. */
  const wayOut = useRef<NavigationAction>(undefined);
  const isSending = useRef(false);
  const sent = useRef<string>(undefined);
  const isGivenUp = useRef(false);
  const title = useRef<string>(undefined);

  useEffect(() => {
    sent.current = undefined;
    isGivenUp.current = false;
  }, [written]);
  useEffect(
    () => () => {
      // Only now: what else was to close may have been kept, and this with it.
      if (isGivenUp.current) latest.current.forget();
    },
    [latest],
  );

  const leave = () => {
    const action = wayOut.current;
    wayOut.current = undefined;
    if (action) navigation.dispatch(action);
  };
  usePreventRemove(written !== undefined, async ({data: {action}}) => {
    const isWaiting = wayOut.current !== undefined;
    const isSent = written === sent.current;
    const isLoggedIn = !!getSellerData();
    // Where the seller wanted to go meanwhile comes next, in place of the form's own way on.
    if (isLoggedIn && isSent && leadsOn(wayOut.current)) return;
    wayOut.current = action;
    // After a logout there is nobody to ask.
    if (isSent || !isLoggedIn) return leave();
    if (isSending.current) return snackbar.show({text: 'One moment: this is being sent.'});
    if (isWaiting) return;
    const answer = await ask();
    isGivenUp.current = answer === true;
    // Saving it has ended the wait. Where the screen has closed by itself, there is nothing to leave.
    if (answer === 'kept') wayOut.current ??= action;
    if (!answer) wayOut.current = undefined;
    leave();
  });

  /** It is where it belongs, though the screen may still show it. */
  const end = () => {
    sent.current = latest.current.written;
    latest.current.forget();
  };

  return {
    /** Whoever is still being asked about it has nothing to leave any more. */
    end() {
      wayOut.current = undefined;
      end();
    },
    async send<Result extends {error?: unknown}>(request: () => Promise<Result>): Promise<Result> {
      const {written: begun} = latest.current;
      const options: {title?: string} = navigationRef.getCurrentOptions() ?? {};
      if (navigation.isFocused()) title.current = options.title;
      isSending.current = true;
      const before = wayOut.current;
      const result = await request();
      isSending.current = false;
      const {error} = result;
      if (!error && latest.current.written === begun) {
        end();
        // Whoever has waited won't see what the form has to say of it.
        if (wayOut.current !== before) snackbar.show({text: 'It was sent.', variant: 'positive'});
        setTimeout(() => {
          // Where the form has led on by itself, nobody is left to lead out of it.
          if (!leadsOn(wayOut.current) && !navigation.isFocused()) wayOut.current = undefined;
          leave();
        });
        return result;
      }
      // A refusal is read where the work stands; what was written meanwhile wasn't sent.
      wayOut.current = undefined;
      const isElsewhere = error && error !== 'CANCELLED' && !navigation.isFocused();
      if (isElsewhere && getSellerData())
        return {...result, error: tellElsewhere(title.current, error)};
      return result;
    },
  };
}
