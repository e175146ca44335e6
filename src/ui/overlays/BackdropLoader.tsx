import {useEffect, useRef} from 'react';
import {Keyboard, Platform, StyleSheet, View} from 'react-native';
import {onBackButton} from '@/platform/backButton';
import {Loader} from '../display/Loader';
import {OverPage} from '../page/OverPage';
import {useSwipeBack} from '../page/useSwipeBack';
import {OvColors} from '../theme/colours';

/** Blocks the whole page that it stands on, with every way out, while an action is under way. */
export const BackdropLoader = ({visible}: {visible: boolean}) =>
  visible && (
    <OverPage>
      <Backdrop />
    </OverPage>
  );

/** In a browser the keys go to what has the focus, and an alert stands in nobody's way. */
const inBrowser = Platform.select({
  web: {
    role: 'alertdialog',
    tabIndex: -1,
    onKeyDown: (event: KeyboardEvent) => event.preventDefault(),
  } as const,
});

function Backdrop() {
  const backdrop = useRef<View>(null);
  useSwipeBack({enabled: false});
  useEffect(() => onBackButton(() => true), []);
  useEffect(() => {
    // What is sent is what was there: nobody goes on typing beneath, or sends it again by Enter.
    Keyboard.dismiss();
    if (Platform.OS === 'web') backdrop.current?.focus();
  }, []);
  return (
    <View
      ref={backdrop}
      role="alert"
      aria-busy
      aria-label="Please wait"
      aria-modal
      {...inBrowser}
      style={styles.backdrop}>
      <View style={styles.circle}>
        <Loader />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000b0',
  },
  circle: {width: 100, height: 100, borderRadius: 50, backgroundColor: OvColors.White},
});
