import {StyleSheet} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type ExpandedTile} from '../expandTile';
import {type CardCategory, type DynamicProps, type Features} from '../records';
import {TileIcon} from './TileIcon';

interface ColumnTileProps {
  tile: ExpandedTile;
  type: CardCategory;
  features: Features;
}

/** A figure, with what it is above or below it. */
export function ColumnTile({tile, type, features}: ColumnTileProps) {
  return (
    <Column style={boxOf(type, tile.dynamicProps ?? {})}>
      {!!tile.topHeading && <Text style={styles.heading}>{tile.topHeading}</Text>}
      <Row justify="space-between">
        {!!tile.statistic && (
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.statistic}>
            {tile.statistic}
          </Text>
        )}
        {features.hasRightIcons && <TileIcon icon={tile.rightIcon} />}
      </Row>
      {!!tile.bottomHeading && (
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.caption}>
          {tile.bottomHeading}
        </Text>
      )}
    </Column>
  );
}

function boxOf(type: CardCategory, {color}: DynamicProps) {
  if (type === 'TILE') return [styles.box, styles.plain];
  if (type === 'TILEWITHPROPS') return [styles.box, styles.apart];
  if (type !== 'DYNAMICTILE') return [styles.box, styles.close];
  return [styles.box, styles.fixed, color && {backgroundColor: color, borderColor: color}];
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: OvColors.Gray,
    backgroundColor: OvColors.Gray7,
  },
  plain: {borderColor: 'transparent', backgroundColor: undefined, marginBottom: 16},
  apart: {margin: 12, marginBottom: 16},
  fixed: {width: 150, height: 80},
  close: {margin: 6},
  heading: {fontSize: 13, lineHeight: 18, color: '#808080'},
  statistic: {
    flexShrink: 1,
    paddingTop: 15,
    paddingBottom: 5,
    fontSize: 25,
    lineHeight: 30,
    fontWeight: 'bold',
    color: OvColors.GreyText,
  },
  caption: {fontSize: 13, lineHeight: 18, color: '#9E9E9E'},
});
