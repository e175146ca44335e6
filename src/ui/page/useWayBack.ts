import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {Platform} from 'react-native';
import {leaveApp} from '@/platform/backButton';
import {leaveArea} from '@/runtime/links';
import {reportOnceTaken} from './takenWays';
import {useBackHandler} from './useBackHandler';

type Navigation = NavigationProp<ParamListBase>;

const DOUBLE_TAP = 300;

export interface WayBack {
  /** Hears of every press that leads out of the screen. */
  tracker?: {back: () => void};
  /** Asked at every press. Anything but true keeps the seller here, say after it has ended a search. */
  mayLeave?: () => boolean;
  /** 2: also out of the screen beneath, which a link has put there and the seller has never seen. */
  steps?: 1 | 2;
  /** Leads elsewhere than to the screen beneath. */
  onExit?: () => void;
  /** Where the way leads when nothing lies beneath the screen; without it, out of the app. */
  atEnd?: () => void;
}

/** Leaves a screen, and with 2 also the one beneath. False when there is nothing beneath. */
export function stepBack(navigation: Navigation, steps: 1 | 2 = 1): boolean {
  if (!navigation.canGoBack()) return false;
  // Two are one step, too: half-written work holds up all of it.
  if (steps === 2 && navigation.getState().index > 1)
    navigation.dispatch({type: 'POP', payload: {count: 2}});
  else if (steps === 1 || !leaveArea()) navigation.goBack();
  return true;
}

/** One way back for the phone's button and for the one in the bar, which is given what this returns. */
export function useWayBack({
  tracker,
  mayLeave,
  steps = 1,
  onExit,
  atEnd,
}: WayBack = {}): () => void {
  const navigation = useNavigation<Navigation>();

  /** False at the end of the way. */
  const leave = () => {
    if (!onExit && stepBack(navigation, steps)) return true;
    const lead = onExit ?? atEnd;
    lead?.();
    return !!lead;
  };
  /** Also by what the page still had to end. */
  const takePress = () =>
    (mayLeave && !mayLeave()) || reportOnceTaken(() => tracker?.back(), leave);
  const goBack = () => {
    if (takePress()) return;
    // Only Android closes an app; elsewhere a step back that finds no goal leads home.
    if (Platform.OS === 'android') leaveApp();
    else navigation.goBack();
  };

  // At the end of the way the phone's button still leads home before it leads out.
  useBackHandler(takePress);
  // A first press may end no more than a search: the second tap of a hurried seller is no other press.
  const lastPress = useRef(-Infinity);
  return () => {
    const now = performance.now();
    if (now - lastPress.current > DOUBLE_TAP) goBack();
    lastPress.current = now;
  };
}
