import {StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {Touchable} from '@/ui/layout';
import {useTheme} from '@/ui/theme';

interface BookmarkButtonProps {
  isSaved: boolean;
  busy: boolean;
  onPress: () => void;
}

export function BookmarkButton({isSaved, busy, onPress}: BookmarkButtonProps) {
  const [{theme}] = useTheme();
  const {primary, white} = theme.core;
  return (
    <Touchable
      role="switch"
      aria-label="Save"
      aria-checked={isSaved}
      busy={busy}
      onPress={onPress}
      feedback="dim"
      style={styles.button}>
      <Svg width={20} height={20} viewBox="0 0 24 24">
        <Path
          d="M6 3h12v18l-6-4.5L6 21z"
          stroke={primary}
          strokeWidth={2}
          strokeLinejoin="round"
          fill={isSaved ? primary : white}
        />
      </Svg>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
});
