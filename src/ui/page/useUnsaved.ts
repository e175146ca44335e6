import {
  type NavigationAction,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {navigationRef} from '@/runtime/links';
import {type RequestError, serverWords} from '@/runtime/net';
import {getSellerData} from '@/runtime/stores';
import {useLatest} from '@/runtime/util';
import {confirm} from '../overlays/alert';
import {snackbar} from '../overlays/snackbar';
import {holdUp, reportTaken} from './takenWays';
import {useKeeping} from './useKept';

export const mayDiscard = () =>
  confirm({
    title: 'Discard your changes?',
    message: 'What you have entered will be lost. Do you want to Discard?',
    cancel: 'CANCEL',
    confirm: 'DISCARD',
  });

interface Unsaved {
  /** Of what is written, and for which record: 'reply/CLM1'. */
  name: string;
  /** What would be lost now, as plain data. Without it nobody is asked. */
  work?: unknown;
  /** In words of its own; true gives the work up, "kept" leaves it for the next visit. */
  ask?: () => Promise<boolean | 'kept'>;
}

const titleInFront = (): string | undefined =>
  (navigationRef.getCurrentOptions() as {title?: string} | undefined)?.title;

/** Told to a seller who has gone on to other things, also by the form itself: with what has failed. */
function tellElsewhere(title: string | undefined, failure: unknown) {
  const words = serverWords(failure, 'What you have entered is still there.');
  const outcome = (failure as RequestError).isUnknown ? ':' : ' was not sent.';
  const error = {...(failure as object), message: `“${title}”${outcome} ${words}`};
  snackbar.show({text: error.message, error});
  return error;
}

/** To somewhere; all other ways only lead out of the screen that they began on. */
const leadsOn = (way?: NavigationAction) => way?.type === 'NAVIGATE' || way?.type === 'RESET';

interface Leaving {
  /** What the seller waits for, or has decided. */
  stage?: 'asked' | 'sending' | 'given up';
  /** Their newest way out, as long as it waits for that. */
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
  const leaving = useRef<Leaving>({});
  const title = useRef<string>(undefined);

  const leave = () => {
    const {way} = leaving.current;
    leaving.current.way = undefined;
    if (!way) return;
    reportTaken(way);
    navigation.dispatch(way);
  };
  const stay = () => {
    leaving.current.way = undefined;
    // The drawer may show another area. A step to what stands here already changes nothing of it.
    const {routes, index} = navigation.getState();
    if (!navigation.isFocused()) navigation.navigate(routes[index].name, routes[index].params);
  };
  const mayLeave = async () => {
    leaving.current.stage = 'asked';
    const answer = await ask();
    leaving.current.stage = answer === true ? 'given up' : undefined;
    return answer;
  };

  usePreventRemove(written !== undefined, async ({data: {action}}) => {
    const {stage, way} = leaving.current;
    // After a logout there is nobody to ask.
    if (!getSellerData()) return navigation.dispatch(action);
    // Where the seller wanted to go meanwhile comes next, in place of the form's own way on.
    if (!isKept()) return leadsOn(way) ? undefined : navigation.dispatch(action);
    leaving.current.way = action;
    holdUp(action);
    if (stage === 'sending') return snackbar.show({text: 'One moment: this is being sent.'});
    if (stage === 'asked') return;
    if (await mayLeave()) leave();
    else stay();
  });

  useEffect(
    () => () => {
      if (leaving.current.stage !== 'given up') return;
      // Only now: what else was to close may have been kept, and this with it.
      latest.current.forget();
      leaving.current.stage = undefined;
    },
    [latest, written],
  );

  const end = () => {
    leaving.current = {};
    latest.current.forget();
  };

  return {
    /** It is where it belongs, and whoever is still being asked about it has nothing to leave any more. */
    end,
    async send<Result extends {error?: unknown}>(request: () => Promise<Result>): Promise<Result> {
      const {written: begun} = latest.current;
      if (navigation.isFocused()) title.current = titleInFront();
      const before = leaving.current;
      leaving.current = {...before, stage: 'sending'};
      // An answer that nobody can read is a failure, too: the seller hears of it, and may leave.
      const result = await request().catch((cause: unknown) => ({error: {cause}}) as Result);
      const {way} = leaving.current;
      // A refusal is read where the work stands.
      leaving.current = before;
      const {error} = result;
      if (error) {
        const isRead = error === 'CANCELLED' || navigation.isFocused() || !getSellerData();
        return isRead ? result : {...result, error: tellElsewhere(title.current, error)};
      }
      // What was written meanwhile wasn't sent.
      if (latest.current.written !== begun) return result;
      end();
      leaving.current = {way};
      // Whoever has waited won't see what the form has to say of it.
      if (way !== before.way) snackbar.show({text: 'It was sent.', variant: 'positive'});
      setTimeout(() => {
        // Where the form has led on by itself, nobody is left to lead out of it.
        if (!leadsOn(leaving.current.way) && !navigation.isFocused()) leaving.current = {};
        leave();
      });
      return result;
    },
  };
}
