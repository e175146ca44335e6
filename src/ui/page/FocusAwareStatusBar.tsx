import {useIsFocused} from '@react-navigation/native';
import {StatusBar, type StatusBarProps} from 'react-native';

/** The status bar as a screen wants it, for as long as that screen is in front. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() ? <StatusBar {...props} /> : null;
}
