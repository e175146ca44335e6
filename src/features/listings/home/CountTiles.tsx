import {StyleSheet, View} from 'react-native';
import {readableNum} from '@/ui/format';
import {ChevronRight} from '@/ui/icons';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {AppDimens, OvColors} from '@/ui/theme';
import {type TutorialStep, withTutorialView} from '@/ui/tutorial';

/** Counts from here on are shortened: 10K. */
const LONG_COUNT = 9999;

const USUAL_TILES = 5;

interface CountTile {
  label: string;
  value?: number | string | null;
  onPress: () => void;
}

interface CountTilesProps {
  tiles: CountTile[];
  /** Shows empty places. */
  loading?: boolean;
  /** Of the guided tour, at the first tile. */
  firstTutorial?: TutorialStep;
}

/** How many there are of each kind, and the way to them. */
export const CountTiles = ({tiles, loading = false, firstTutorial}: CountTilesProps) => (
  <Row wrap="wrap" align="stretch" style={styles.grid}>
    {loading
      ? Array.from({length: USUAL_TILES}, (_, index) => (
          <View key={index} style={styles.place}>
            <View style={[styles.tile, styles.empty]} />
          </View>
        ))
      : tiles.map((tile, index) => (
          <View key={tile.label} style={styles.place}>
            <Tile {...tile} tutorialStep={index === 0 ? firstTutorial : undefined} />
          </View>
        ))}
  </Row>
);

const Tile = withTutorialView(function Tile({label, value, onPress}: CountTile) {
  const count = readableNum(value, {threshold: LONG_COUNT});
  return (
    <Touchable
      aria-label={[label, count].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.tile}>
      <Row justify="space-between">
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.label}>
            {label}
          </Text>
          <Text type={TextType.SUBHEAD} color={OvColors.Black} fontWeight="bold">
            {count}
          </Text>
        </View>
        <ChevronRight size={12} color={OvColors.Blue} />
      </Row>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  grid: {padding: 8},
  place: {width: '50%', padding: 4},
  tile: {
    padding: AppDimens.Padding,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: OvColors.GrayBottomBorder2,
    backgroundColor: OvColors.White,
  },
  empty: {height: 76, backgroundColor: OvColors.Gray1},
  texts: {flexShrink: 1},
  label: {marginBottom: 4},
});
