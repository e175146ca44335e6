import {Platform, type StyleProp, View, type ViewStyle} from 'react-native';
import {CloseIcon} from '../icons/glyphs';

interface ClearButtonProps {
  color: string;
  onPress: () => void;
  tabIndex?: 0 | -1;
  style?: StyleProp<ViewStyle>;
}

// In the browser the press would first take the focus from the text box; a cross that is shown only
// while the box has it would be gone before the click.
const keepsFocus = Platform.select({
  web: {onMouseDown: (event: Event) => event.preventDefault()},
});

export const ClearButton = ({color, onPress, tabIndex, style}: ClearButtonProps) => (
  <View {...keepsFocus} style={style}>
    <CloseIcon
      aria-label="Clear"
      color={color}
      hitSlop={12}
      tabIndex={tabIndex}
      onPress={onPress}
    />
  </View>
);
