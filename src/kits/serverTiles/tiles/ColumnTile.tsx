import {StyleSheet, View, type ViewStyle} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ExpandedTile} from '../expandTile';
import {type CardCategory, type Features} from '../records';
import {SkeletonShimmer} from './SkeletonShimmer';
import {TileIcon} from './TileIcon';
import {TileImages} from './TileImages';

interface ColumnTileProps {
  tile: ExpandedTile;
  type: CardCategory;
  features: Features;
}

/** A figure, with what it tells above and below it. */
export function ColumnTile({tile, type, features}: ColumnTileProps) {
  const color = type === 'DYNAMICTILE' && tile.dynamicProps?.color;
  const box = [styles.box, looks[type], !!color && {backgroundColor: color, borderColor: color}];
  return (
    <Column style={box}>
      {!!tile.topHeading && <Text style={styles.heading}>{tile.topHeading}</Text>}
      <Row justify="space-between" spacing={8} style={styles.middle}>
        <View style={type === 'TILE' && styles.sideBySide}>
          {!!tile.statistic && (
            <Text adjustsFontSizeToFit style={styles.statistic}>
              {tile.statistic}
            </Text>
          )}
          <TileImages tile={tile} />
        </View>
        {features.hasRightIcons && <TileIcon icon={tile.rightIcon} />}
      </Row>
      {!!tile.bottomHeading && (
        <Text adjustsFontSizeToFit style={styles.caption}>
          {tile.bottomHeading}
        </Text>
      )}
      {tile.loading && <SkeletonShimmer />}
    </Column>
  );
}

const grey: ViewStyle = {
  paddingVertical: 8,
  paddingHorizontal: 12,
  borderColor: OvColors.Gray,
  backgroundColor: OvColors.Gray7,
};

const looks: Record<CardCategory, ViewStyle> = {
  EMPTY: grey,
  TILE: {marginHorizontal: 12, marginBottom: 16, paddingTop: 8, borderColor: 'transparent'},
  TILEWITHPROPS: {...grey, margin: 12, marginBottom: 16},
  HTILE: {...grey, margin: 6},
  DYNAMICTILE: {...grey, width: 150, minHeight: 80, paddingVertical: 0, paddingHorizontal: 4},
};

const styles = StyleSheet.create({
  box: {minHeight: 48, borderWidth: 1, borderRadius: 8},
  middle: {flexGrow: 1},
  sideBySide: {flexDirection: 'row', alignItems: 'center'},
  heading: {fontSize: 13, lineHeight: 18, color: '#808080'},
  statistic: {
    paddingTop: 15,
    paddingBottom: 5,
    textAlign: 'center',
    fontSize: 25,
    lineHeight: 30,
    fontWeight: 'bold',
    color: OvColors.GreyText,
  },
  caption: {fontSize: 13, lineHeight: 18, color: '#9E9E9E'},
});
