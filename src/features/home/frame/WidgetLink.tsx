/*
 * Draws a centred link with a chevron and leaves what a tap does to the caller. It keeps no state,
 * unlike `WidgetBottomSheet`, whose link looks much the same.
 */
import {StyleSheet} from 'react-native';
import {ChevronRight} from '@/ui/icons';
import {PressableRow} from '@/ui/layout';
import {Text} from '@/ui/text';
import {useTheme} from '@/ui/theme';

interface WidgetLinkProps {
  children: string;
  onPress: () => void;
}

/** The last line of a widget. */
export function WidgetLink({children, onPress}: WidgetLinkProps) {
  const [{theme}] = useTheme();
  return (
    <PressableRow justify="center" spacing={8} style={styles.link} onPress={onPress}>
      <Text color={theme.core.primary} style={styles.text}>
        {children}
      </Text>
      <ChevronRight color={theme.input.primary} size={10} />
    </PressableRow>
  );
}

/**
 * The text shrinks and wraps before it can push the chevron out.
 */
const styles = StyleSheet.create({
  link: {paddingVertical: 12},
  text: {flexShrink: 1, textAlign: 'center'},
});
