import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {useDimensions} from '../layout/useDimensions';
import {ListError} from '../lists/ListError';
import {OvColors} from '../theme/colours';
import {ErrorBoundary} from './ErrorBoundary';
import {OverlayWrapper} from './OverlayWrapper';

interface ModalDrawerProps {
  isActive: boolean;
  DrawerComponent?: ReactNode;
  /** The seller wants it closed. */
  closeDrawer?: () => void;
  /** The content takes the whole screen, and keeps clear of its edges by itself. */
  fills?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * The app's bottom drawer. Its content is part of the screen that draws it: it follows that screen's
 * state and has its data at hand.
 */
export function ModalDrawer({
  isActive,
  DrawerComponent,
  closeDrawer,
  fills = false,
  contentContainerStyle,
}: ModalDrawerProps) {
  const [{safeAreaInsets}] = useDimensions();
  const {height} = useWindowDimensions();
  return (
    <OverlayWrapper
      visible={isActive}
      overlayType="bottom"
      onDismiss={closeDrawer}
      containerStyle={[
        styles.drawer,
        contentContainerStyle,
        {paddingBottom: safeAreaInsets.bottom},
        fills && [styles.filling, {height, maxHeight: height}],
      ]}>
      <ErrorBoundary>
        {({error}, {reset}) => (error ? <ListError onRetry={reset} /> : DrawerComponent)}
      </ErrorBoundary>
    </OverlayWrapper>
  );
}

const styles = StyleSheet.create({
  drawer: {
    width: '100%',
    alignItems: 'stretch',
    paddingTop: 24,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: OvColors.White,
  },
  filling: {paddingTop: 0, paddingBottom: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0},
});
