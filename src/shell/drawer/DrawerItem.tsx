import {StyleSheet, View} from 'react-native';
import {Path, Svg} from 'react-native-svg';
import {PressableRow} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {orvantaPalette, useTheme} from '@/ui/theme';
import {itemIcons} from './itemIcons';

interface DrawerItemProps {
  id: string;
  label: string;
  isActive?: boolean;
  isNew?: boolean;
  onPress: () => void;
}

export function DrawerItem({id, label, isActive = false, isNew = false, onPress}: DrawerItemProps) {
  const [{theme}] = useTheme();
  const colour = isActive ? theme.core.primary : theme.core.secondary;
  return (
    <PressableRow
      aria-label={label}
      aria-selected={isActive}
      spacing={12}
      style={[styles.row, isActive && styles.activeRow]}
      onPress={onPress}>
      <DrawerIcon drawing={itemIcons[id]} colour={colour} />
      <Text
        numberOfLines={1}
        color={colour}
        style={[styles.label, isNew && styles.labelBeforePill]}>
        {label}
      </Text>
      {isNew && (
        <Text type={TextType.CAPTION_SMALL} style={styles.pill}>
          NEW
        </Text>
      )}
    </PressableRow>
  );
}

/** Keeps its room for items without a drawing, too. */
const DrawerIcon = ({drawing, colour}: {drawing?: string; colour: string}) => (
  <View style={styles.icon}>
    {drawing && (
      <Svg width={20} height={20} viewBox="0 0 24 24">
        <Path d={drawing} fill={colour} fillRule="evenodd" />
      </Svg>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {minHeight: 44, paddingHorizontal: 12},
  activeRow: {backgroundColor: orvantaPalette.BLUE_LIGHT, borderRadius: 4},
  icon: {width: 20, height: 20},
  label: {flexShrink: 1, fontWeight: '600'},
  labelBeforePill: {maxWidth: '70%'},
  pill: {
    flexShrink: 0,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: orvantaPalette.WHITE,
    backgroundColor: orvantaPalette.ORANGE_DARK,
    fontWeight: 'bold',
  },
});
