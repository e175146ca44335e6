import {StyleSheet} from 'react-native';
import {ChevronDown} from '../icons/glyphs';
import {PressableRow} from '../layout/Row';
import {AnchoredMenu, type MenuItem} from '../overlays/AnchoredMenu';
import {Text} from '../text/Text';
import {OvColors} from '../theme/colours';

interface MenuButtonProps<Item extends MenuItem> {
  /** What is chosen now. */
  value?: string;
  /** What is chosen here, for screen readers. */
  label: string;
  items: readonly Item[];
  /** Without it there is nothing to choose yet. */
  onSelect?: (item: Item) => void;
}

/** A choice that stands in a bar, and opens the others below it. */
export function MenuButton<Item extends MenuItem>({
  value,
  label,
  items,
  onSelect,
}: MenuButtonProps<Item>) {
  if (!onSelect) return <ChevronDown size={24} color={OvColors.Gray3} />;
  return (
    <AnchoredMenu
      items={items}
      onSelect={onSelect}
      renderButton={open => (
        <PressableRow
          aria-label={`${label}: ${value ?? ''}`}
          justify="flex-end"
          style={styles.button}
          onPress={open}>
          <Text color={OvColors.Blue} style={styles.value}>
            {value}
          </Text>
          <ChevronDown size={24} color={OvColors.Blue} />
        </PressableRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  button: {minHeight: 44, minWidth: 44},
  value: {flexShrink: 1, fontWeight: '600'},
});
