import {type ReactNode, useEffect, useEffectEvent, useId, useRef, useState} from 'react';
import {
  Animated,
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
import {OverlayTitleId} from './OverlayTitle';
import {Snackbar} from './Snackbar';
import {createSwipeAway, type SwipeDirection} from './swipeAway';
import {useLeavingScreen} from './useLeavingScreen';

const ANIMATION_DURATION = 250;

/** A phone's modal is a window of its own, which hears the back button. A browser's has to listen. */
const hearsBackButton = Platform.OS !== 'web';

interface ModalBaseProps {
  visible: boolean;
  children?: ReactNode;
  /** Where the content sits; `fill` gives it the whole screen. */
  place?: 'top' | 'center' | 'bottom' | 'fill';
  animation?: 'slide' | 'fade' | 'none';
  /** Darkens the screen beside the content. */
  dimmed?: boolean;
  /** The back button, or Escape in a browser; also when the app itself leads the seller elsewhere. */
  onRequestClose?: () => void;
  /** A tap beside the content. */
  onPressBeside?: () => void;
  /** The directions in which the content can be swiped away. */
  swipe?: readonly SwipeDirection[];
  onSwipedAway?: () => void;
  /** The closing animation has ended and the screen below is free again. */
  onHidden?: () => void;
}

const noDirections: readonly SwipeDirection[] = [];

/**
 * What every overlay is drawn with. It never closes by itself: it tells its owner what the seller
 * did, and closes when the owner sets `visible` to false.
 */
export function ModalBase({
  visible,
  children,
  place = 'fill',
  animation = 'slide',
  dimmed = false,
  onRequestClose,
  onPressBeside,
  swipe = noDirections,
  onSwipedAway,
  onHidden,
}: ModalBaseProps) {
  const {height} = useWindowDimensions();
  const titleId = useId();
  const [swipeAway] = useState(createSwipeAway);
  const [mounted, setMounted] = useState(visible);
  const isOpen = useRef(false);
  if (visible && !mounted) setMounted(true);

  const presence = useAnimatedFlag(visible, {
    from: false,
    duration: animation === 'none' ? 0 : ANIMATION_DURATION,
    onArrive(isShown) {
      isOpen.current = isShown;
      if (isShown) return;
      setMounted(false);
      onHidden?.();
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
  useLeavingScreen(visible, () => onRequestClose?.());

  const from = place === 'top' ? -height : height;
  const slide = presence.interpolate({inputRange: [0, 1], outputRange: [from, 0]});
  const motionStyle = {
    slide: {transform: [...swipeAway.offset.getTranslateTransform(), {translateY: slide}]},
    fade: {opacity: presence},
    none: null,
  }[animation];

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
        <Animated.View
          {...(swipe.length > 0 && swipeAway.panHandlers)}
          // While it closes, a second tap must not choose again.
          pointerEvents={visible ? 'box-none' : 'none'}
          style={[place === 'fill' ? styles.filling : styles.content, motionStyle]}>
          <LowerEdge value={place === 'fill' ? 'phone' : 'nothing'}>
            <OverlayTitleId value={titleId}>{children}</OverlayTitleId>
          </LowerEdge>
        </Animated.View>
      </KeyboardAvoidingView>
      {visible && <Snackbar inOverlay />}
      {(dimmed || onPressBeside) && visible && (
        <Animated.View style={[styles.backdrop, dimmed && styles.dimmed, {opacity: presence}]}>
          <Touchable
            pressedStyle={null}
            accessibilityLabel="Close"
            style={StyleSheet.absoluteFill}
            // While it opens, a second tap is still meant for what opened it.
            onPress={() => isOpen.current && onPressBeside?.()}
          />
        </Animated.View>
      )}
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, zIndex: 1},
  fill: {},
  top: {justifyContent: 'flex-start'},
  center: {justifyContent: 'center'},
  bottom: {justifyContent: 'flex-end'},
  filling: {flex: 1},
  content: {flexShrink: 1},
  // Behind the content, yet after it for screen readers and the Tab key.
  backdrop: {...StyleSheet.absoluteFill, zIndex: 0},
  dimmed: {backgroundColor: 'rgba(0,0,0,0.7)'},
});
