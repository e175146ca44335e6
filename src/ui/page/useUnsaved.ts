import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {navigationRef} from '@/runtime/links';
import {serverWords} from '@/runtime/net';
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
export function useKeeping(name: string, work: unknown) {
  const written = work === undefined ? undefined : JSON.stringify(work);
  // A form that is still loading has not begun with what is kept for it.
  const hasBegun = useRef(false);
  useEffect(() => {
    if (written !== undefined) unsavedWork.keep(name, written);
    else if (hasBegun.current) unsavedWork.forget(name);
    hasBegun.current ||= written !== undefined;
  }, [name, written]);
  return {
    written,
    /** Not any more once it is where it belongs, though the screen may still show it. */
    isKept: () => unsavedWork.of(name) !== undefined,
    forget: () => unsavedWork.forget(name),
  };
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
  const words = serverWords(failure, 'What you have entered is still there.');
  const error = {...(failure as object), message: `“${title}” was not sent. ${words}`};
  snackbar.show({text: error.message, error});
  return error;
}

/** To somewhere; all other ways only lead out of the screen that they began on. */
const leadsOn = (way?: NavigationAction) => way?.type === 'NAVIGATE' || way?.type === 'RESET';

interface Progress {
  stage?: 'asked' | 'sending' | 'given up';
  /** The newest way out that waits, for an answer of the seller's or of the server's. */
  way?: NavigationAction;
}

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
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const {written, isKept, forget} = useKeeping(name, work);
  const latest = useLatest({written, forget});
  const now = useRef<Progress>({});
  const title = useRef<string>(undefined);

  useEffect(
    () => () => {
      if (now.current.stage !== 'given up') return;
      // Only now: what else was to close may have been kept, and this with it.
      latest.current.forget();
      now.current.stage = undefined;
    },
    [latest, written],
  );

  const leave = () => {
    const {way} = now.current;
    now.current.way = undefined;
    if (way) navigation.dispatch(way);
  };
  /** Brings its area to the front, as it is: a step to what stands there already changes nothing else. */
  const show = () => {
    const {routes, index} = navigation.getState();
    if (!navigation.isFocused()) navigation.navigate(routes[index].name, routes[index].params);
  };

  usePreventRemove(written !== undefined, async ({data: {action}}) => {
    const {stage, way} = now.current;
    // After a logout there is nobody to ask.
    if (!getSellerData()) return navigation.dispatch(action);
    // Where the seller wanted to go meanwhile comes next, in place of the form's own way on.
    if (!isKept()) return leadsOn(way) ? undefined : navigation.dispatch(action);
    now.current.way = action;
    if (stage === 'sending') return snackbar.show({text: 'One moment: this is being sent.'});
    if (stage === 'asked') return;
    now.current.stage = 'asked';
    const answer = await ask();
    now.current.stage = answer === true ? 'given up' : undefined;
    if (answer) return leave();
    now.current.way = undefined;
    show();
  });

  return {
    /** Whoever is still being asked about it has nothing to leave any more. */
    end() {
      now.current = {};
      forget();
    },
    async send<Result extends {error?: unknown}>(request: () => Promise<Result>): Promise<Result> {
      const {written: begun} = latest.current;
      const options: {title?: string} = navigationRef.getCurrentOptions() ?? {};
      if (navigation.isFocused()) title.current = options.title;
      const before = now.current;
      now.current = {...before, stage: 'sending'};
      // An answer that nobody can read is a failure, too: the seller hears of it, and may leave.
      const result = await request().catch((cause: unknown) => ({error: {cause}}) as Result);
      const {error} = result;
      const {way} = now.current;
      // A refusal is read where the work stands; what was written meanwhile wasn't sent.
      now.current = before;
      if (!error && latest.current.written === begun) {
        latest.current.forget();
        now.current = {...before, way};
        // Whoever has waited won't see what the form has to say of it.
        if (way !== before.way) snackbar.show({text: 'It was sent.', variant: 'positive'});
        setTimeout(() => {
          // Where the form has led on by itself, nobody is left to lead out of it.
          if (!leadsOn(now.current.way) && !navigation.isFocused()) now.current.way = undefined;
          leave();
        });
      }
      const isRead = !error || error === 'CANCELLED' || navigation.isFocused();
      if (isRead || !getSellerData()) return result;
      return {...result, error: tellElsewhere(title.current, error)};
    },
  };
}
