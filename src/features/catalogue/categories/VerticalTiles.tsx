import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Row, Touchable} from '@/ui/layout';
import {Text, TextType} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type Vertical} from './requests';

const MOST_TILES = 12;
const GAP = 8;
const MARGIN = 12;

/** So wide a screen has room for three names in a row, in letters of the usual size. */
const THREE_NAMES = 250;

interface VerticalTilesProps {
  verticals: Vertical[];
  loading: boolean;
  onPress: (vertical: Vertical) => void;
}

/** The verticals in which the seller is at home. */
export function VerticalTiles({verticals, loading, onPress}: VerticalTilesProps) {
  const window = useWindowDimensions();
  const columns = window.width / window.fontScale < THREE_NAMES ? 2 : 3;
  const width = Math.floor((window.width - 2 * MARGIN - (columns - 1) * GAP) / columns);
  return (
    <Row wrap="wrap" align="stretch" spacing={GAP} aria-busy={loading}>
      {loading
        ? Array.from({length: MOST_TILES}, (_, index) => (
            <View key={index} style={[styles.tile, styles.loading, {width}]} />
          ))
        : verticals.slice(0, MOST_TILES).map(vertical => (
            <Touchable
              key={vertical.id}
              style={[styles.tile, {width}]}
              onPress={() => onPress(vertical)}>
              <Text type={TextType.CAPTION} numberOfLines={3} style={styles.name}>
                {vertical.vertical_display_name}
              </Text>
            </Touchable>
          ))}
    </Row>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 70,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: OvColors.Gray2,
  },
  loading: {borderWidth: 0, backgroundColor: OvColors.Gray1},
  name: {textAlign: 'center'},
});
