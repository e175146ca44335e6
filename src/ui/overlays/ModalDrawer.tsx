import {isValidElement, type ReactNode, useState} from 'react';
import {type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {useDimensions} from '../layout/useDimensions';
import {OvColors} from '../theme/colours';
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

/** One step after another is a new subject; the same step with other data is not. */
const subjectOf = (content: ReactNode) =>
  isValidElement(content) ? (content.key ?? content.type) : undefined;

/**
 * The app's bottom drawer. Its content is part of the screen that draws it: it follows that screen's
 * state and has its data at hand.
 */
export function ModalDrawer({
  isActive,
  closeDrawer,
  contentContainerStyle,
  ...asked
}: ModalDrawerProps) {
  // While it closes, it goes on showing what it showed.
  const [last, setLast] = useState(asked);
  const {DrawerComponent, fills} = isActive ? asked : last;
  if (DrawerComponent !== last.DrawerComponent || fills !== last.fills) setLast(asked);
  const [{safeAreaInsets}] = useDimensions();
  const {height} = useWindowDimensions();
  return (
    <OverlayWrapper
      visible={isActive}
      subject={subjectOf(DrawerComponent)}
      overlayType="bottom"
      onDismiss={closeDrawer}
      containerStyle={[
        styles.drawer,
        contentContainerStyle,
        {paddingBottom: safeAreaInsets.bottom},
        fills && [styles.filling, {height, maxHeight: height}],
      ]}>
      {DrawerComponent}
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
