import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import {Platform} from 'react-native';
import {leaveApp} from '@/platform/backButton';
import {useBackHandler} from './useBackHandler';

export interface WayBack {
  /** Hears of every press that leads out of the screen. */
  tracker?: {back: () => void};
  /** Asked at every press. Anything but true keeps the seller here, say after it has ended a search. */
  mayLeave?: () => boolean | Promise<boolean>;
  /** Where the way leads when nothing lies beneath the screen; without it, out of the app. */
  atEnd?: () => void;
}

/** One way back for the phone's button and for the one in the bar, which is given what this returns. */
export function useWayBack({tracker, mayLeave, atEnd}: WayBack = {}): () => void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  /** False at the end of the way. */
  const leave = () => {
    tracker?.back();
    if (navigation.canGoBack()) navigation.goBack();
    else if (atEnd) atEnd();
    else return false;
    return true;
  };
  const goBack = async () => {
    if (mayLeave && !(await mayLeave())) return;
    if (leave()) return;
    // Only Android closes an app; elsewhere a step back that finds no goal leads home.
    if (Platform.OS === 'android') leaveApp();
    else navigation.goBack();
  };

  // At the end of the way the phone's button still leads home before it leads out.
  useBackHandler(() => (mayLeave ? void goBack() : leave()));
  return () => void goBack();
}
