import {Pressable, StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';
import {useTheme} from '@/ui/theme';

interface BookmarkButtonProps {
  isSaved: boolean;
  busy: boolean;
  onPress: () => void;
}

/** Stays enabled while it is busy: a disabled button would let the press through to its card. */
export function BookmarkButton({isSaved, busy, onPress}: BookmarkButtonProps) {
  const [{theme}] = useTheme();
  const {primary, white} = theme.core;
  return (
    <Pressable
      role="switch"
      aria-label="Save"
      aria-checked={isSaved}
      aria-busy={busy}
      onPress={onPress}
      style={({pressed}) => [styles.button, (pressed || busy) && styles.busy]}>
      <Svg width={20} height={20} viewBox="0 0 24 24">
        <Path
          d="M6 3h12v18l-6-4.5L6 21z"
          stroke={primary}
          strokeWidth={2}
          strokeLinejoin="round"
          fill={isSaved ? primary : white}
        />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  busy: {opacity: 0.5},
});
