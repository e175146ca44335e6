import {StyleSheet, View} from 'react-native';
import {ActionPill, QualityBadge} from '@/kits/listingCard';
import {useDCSConfig} from '@/runtime/remote';
import {ImageIcon} from '@/ui/icons';
import {PressableColumn} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type KnownTile, readTile, type TileListing} from './tiles';

interface ControlPanelTileProps {
  tile: KnownTile;
  listing: TileListing;
  onPress: () => void;
}

/** One figure of a listing, and what can be done about it. */
export function ControlPanelTile({tile, listing, onPress}: ControlPanelTileProps) {
  const {enableNewLoyvia} = useDCSConfig();
  const {title, value, icon, action} = readTile(tile, listing, enableNewLoyvia);
  const isGrade = tile.key === 'lqsGrade';
  return (
    <PressableColumn
      justify="center"
      align="center"
      spacing={8}
      style={styles.tile}
      accessibilityLabel={[title, value, action].filter(Boolean).join(', ')}
      onPress={action ? onPress : undefined}>
      {tile.highLight && <View style={styles.mark} />}
      <Text numberOfLines={2} color={OvColors.Gray5} style={styles.text}>
        {title}
      </Text>
      {value && isGrade && <QualityBadge grade={value} />}
      {value && !isGrade && (
        <Text numberOfLines={2} color={OvColors.Black} fontWeight="bold" style={styles.text}>
          {value}
        </Text>
      )}
      {icon && <ImageIcon source={{uri: icon}} width={42} height={24} />}
      {action ? <ActionPill>{action}</ActionPill> : null}
    </PressableColumn>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: 120,
    paddingVertical: 8,
    paddingHorizontal: 4,
    backgroundColor: OvColors.White,
  },
  text: {textAlign: 'center'},
  /** A triangle in the corner. */
  mark: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderTopWidth: 16,
    borderRightWidth: 16,
    borderTopColor: OvColors.Orange,
    borderRightColor: 'transparent',
  },
});
