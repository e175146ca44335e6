import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {Column} from '../layout/Row';
import {ModalBase} from './ModalBase';
import {useOverlayTurn} from './overlayTurn';
import type {SwipeDirection} from './swipeAway';

export interface OverlayWrapperProps {
  visible: boolean;
  children?: ReactNode;
  overlayType?: 'center' | 'top' | 'bottom';
  containerStyle?: StyleProp<ViewStyle>;
  /** The back button, a tap beside the content or a swipe: the owner decides whether to close. */
  onDismiss?: () => void;
  /** An empty list turns swiping off. */
  swipeDirectionToDismiss?: readonly SwipeDirection[];
  /** The content scrolls: a finger on it never swipes the overlay away. */
  handleChildScroll?: boolean;
}

const DOWN: readonly SwipeDirection[] = ['down'];
const NONE: readonly SwipeDirection[] = [];

/** An overlay that waits until no other is open. */
export function OverlayWrapper({
  visible,
  children,
  overlayType = 'center',
  containerStyle,
  onDismiss,
  swipeDirectionToDismiss = DOWN,
  handleChildScroll = false,
}: OverlayWrapperProps) {
  const {height} = useWindowDimensions();
  const turn = useOverlayTurn(visible);
  return (
    <ModalBase
      visible={turn.open}
      place={overlayType}
      dimmed
      swipe={handleChildScroll ? NONE : swipeDirectionToDismiss}
      onRequestClose={onDismiss}
      onPressBeside={onDismiss}
      onSwipedAway={onDismiss}
      onHidden={turn.end}>
      <Column
        style={[
          styles.content,
          overlayType === 'bottom' && {maxHeight: 0.85 * height},
          containerStyle,
        ]}>
        {children}
      </Column>
    </ModalBase>
  );
}

const styles = StyleSheet.create({content: {flexShrink: 1}});
