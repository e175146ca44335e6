import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {cardStyles} from '../layout/cardStyles';
import {useLowerEdge} from '../layout/lowerEdge';
import {Touchable, type TouchableProps} from '../layout/Touchable';
import {useTheme} from '../theme/ThemeProvider';
import {Dimens} from '../theme/dimensions';

/** Between the phone's own edge and a button above the tab bar. */
const ABOVE_TAB_BAR = 60;

interface FloatingButtonProps extends TouchableProps {
  style?: StyleProp<ViewStyle>;
}

/** Stands over the content in the lower right corner, clear of what lies over the edge. */
export function FloatingButton({style, ...rest}: FloatingButtonProps) {
  const [{theme}] = useTheme();
  const {bottom} = useSafeAreaInsets();
  const room = {tabBar: bottom + ABOVE_TAB_BAR, phone: bottom, nothing: 0}[useLowerEdge()];
  return (
    <Touchable
      feedback="dim"
      {...rest}
      style={[
        cardStyles.cardShadow,
        styles.button,
        {backgroundColor: theme.core.primary, marginBottom: room},
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    padding: Dimens.Keyline12,
    borderRadius: 24,
  },
});
