import {type ReactNode, useEffect, useEffectEvent, useId, useState} from 'react';
import {
  Animated,
  type ColorValue,
  KeyboardAvoidingView,
  Modal,
  Platform,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import {onBackButton} from '@/platform/backButton';
import {LowerEdge} from '../layout/lowerEdge';
import {useAnimatedFlag} from '../layout/useAnimatedFlag';
import {Touchable} from '../layout/Touchable';
import {PlaceOverPage} from '../page/OverPage';
import {BeneathClosed, useClosing} from './beneathClosed';
import {OverlayNet} from './OverlayNet';
import {OverlayTitleId} from './OverlayTitle';
import {OverlayTurns, useOverlayTurn, useTurnsWithin} from './overlayTurn';
import {SecondTap} from '../layout/SecondTap';
import {HasSnackbar, Snackbar} from './Snackbar';
import {createSwipeAway, type SwipeDirection} from './swipeAway';
import {useLeavingScreen} from './useLeavingScreen';

const ANIMATION_DURATION = 250;

/** A phone's modal is a window of its own, which hears the back button. A browser's has to listen. */
const hearsBackButton = Platform.OS !== 'web';

export interface ModalBaseProps {
  visible: boolean;
  children?: ReactNode;
  /**
   * Where the content sits; `fill` gives it the whole screen. A message takes room beside it, but not
   * with `free`, whose content finds its own place in the window: there messages stay on the screen below.
   */
  place?: 'top' | 'center' | 'bottom' | 'fill' | 'free';
  animation?: 'slide' | 'fade' | 'none';
  /** The colour over the screen behind the content. */
  dim?: ColorValue;
  /**
   * What is shown. With another subject an open overlay begins anew: it belongs to the screen in front by
   * then, and in its first moments it takes no press.
   */
  subject?: unknown;
  /** The back button, or Escape in a browser; also when the app itself leads the seller elsewhere. */
  onRequestClose?: () => void;
  /** A tap beside the content. */
  onPressBeside?: () => void;
  /** The directions in which the content can be swiped away. */
  swipe?: readonly SwipeDirection[];
  onSwipedAway?: () => void;
}

const noDirections: readonly SwipeDirection[] = [];

/**
 * What every overlay is drawn with. It waits until no other is open, and never closes by itself: it tells
 * its owner what the seller did, and closes when the owner sets `visible` to false.
 */
export function ModalBase({
  visible: isWanted,
  children,
  place = 'free',
  animation = 'slide',
  dim,
  subject = true,
  onRequestClose,
  onPressBeside,
  swipe = noDirections,
  onSwipedAway,
}: ModalBaseProps) {
  const {height} = useWindowDimensions();
  const titleId = useId();
  const {open: visible, end: endTurn} = useOverlayTurn(isWanted);
  const turnsWithin = useTurnsWithin();
  const [swipeAway] = useState(createSwipeAway);
  const [mounted, setMounted] = useState(visible);
  if (visible && !mounted) setMounted(true);

  const presence = useAnimatedFlag(visible, {
    from: false,
    duration: animation === 'none' ? 0 : ANIMATION_DURATION,
    onArrive(isShown) {
      if (isShown) return;
      setMounted(false);
      endTurn();
    },
  });

  useEffect(() => {
    if (visible) swipeAway.offset.setValue({x: 0, y: 0});
    else swipeAway.offset.stopAnimation();
  }, [visible, swipeAway]);
  useEffect(() => {
    swipeAway.listen(swipe, () => onSwipedAway?.());
  }, [swipeAway, swipe, onSwipedAway]);

  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!visible || hearsBackButton) return;
    return onBackButton(() => {
      close();
      return true;
    });
  }, [visible]);
  useClosing(visible);
  useLeavingScreen(visible && subject, () => onRequestClose?.());

  const from = place === 'top' ? -height : height;
  const slide = presence.interpolate({inputRange: [0, 1], outputRange: [from, 0]});
  const motionStyle = {
    slide: {transform: [...swipeAway.offset.getTranslateTransform(), {translateY: slide}]},
    fade: {opacity: presence},
    none: null,
  }[animation];
  const fillsScreen = place === 'fill' || place === 'free';

  return (
    <Modal
      visible={mounted}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      aria-labelledby={titleId}
      onRequestClose={hearsBackButton ? onRequestClose : undefined}>
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.screen, styles[place]]}>
        {visible && place !== 'free' && <Snackbar within={place} />}
        <Animated.View
          {...(swipe.length > 0 && swipeAway.panHandlers)}
          // While it closes, a second tap must not choose again.
          pointerEvents={visible ? 'box-none' : 'none'}
          style={[fillsScreen ? styles.filling : styles.content, motionStyle]}>
          <LowerEdge value={fillsScreen ? 'phone' : 'nothing'}>
            <OverlayTurns value={turnsWithin}>
              <OverlayTitleId value={titleId}>
                <OverlayNet about={subject} onClose={onRequestClose}>
                  <HasSnackbar value>
                    <PlaceOverPage>{children}</PlaceOverPage>
                  </HasSnackbar>
                </OverlayNet>
              </OverlayTitleId>
            </OverlayTurns>
          </LowerEdge>
        </Animated.View>
      </KeyboardAvoidingView>
      {/* A drawer's goes at once, what fades takes it along. */}
      {(dim || onPressBeside) && (visible || animation === 'fade') && (
        <Animated.View style={[styles.backdrop, {backgroundColor: dim, opacity: presence}]}>
          {onPressBeside && (
            <Touchable
              pressedStyle={null}
              accessibilityLabel="Close"
              disabled={!visible}
              style={StyleSheet.absoluteFill}
              onPress={onPressBeside}
            />
          )}
          {/* A second tap on what has opened it does not close it again. */}
          <SecondTap of={subject} after="closing" />
        </Animated.View>
      )}
      <SecondTap of={subject} after="opening" />
      <BeneathClosed />
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, zIndex: 1},
  fill: {},
  free: {},
  top: {justifyContent: 'flex-start'},
  center: {justifyContent: 'center'},
  bottom: {justifyContent: 'flex-end'},
  filling: {flex: 1},
  content: {flexShrink: 1},
  // Behind the content, yet after it for screen readers and the Tab key.
  backdrop: {...StyleSheet.absoluteFill, zIndex: 0},
});
