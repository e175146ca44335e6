import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {Column} from '../layout/Row';
import {ModalBase, type ModalBaseProps} from './ModalBase';
import type {SwipeDirection} from './swipeAway';

export interface OverlayWrapperProps extends Pick<ModalBaseProps, 'visible' | 'subject'> {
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

/** An overlay that the seller can leave by any gesture. */
export function OverlayWrapper({
  children,
  overlayType = 'center',
  containerStyle,
  onDismiss,
  swipeDirectionToDismiss = DOWN,
  handleChildScroll = false,
  ...rest
}: OverlayWrapperProps) {
  const {height} = useWindowDimensions();
  return (
    <ModalBase
      {...rest}
      place={overlayType}
      dim="rgba(0,0,0,0.7)"
      swipe={handleChildScroll ? NONE : swipeDirectionToDismiss}
      onRequestClose={onDismiss}
      onPressBeside={onDismiss}
      onSwipedAway={onDismiss}>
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
