import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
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
  contentContainerStyle,
}: ModalDrawerProps) {
  const [{safeAreaInsets}] = useDimensions();
  return (
    <OverlayWrapper
      visible={isActive}
      overlayType="bottom"
      onDismiss={closeDrawer}
      containerStyle={[
        styles.drawer,
        contentContainerStyle,
        {paddingBottom: safeAreaInsets.bottom},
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
});
