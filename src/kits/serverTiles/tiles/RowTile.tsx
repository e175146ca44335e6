import {View} from 'react-native';
import {Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {type ExpandedTile} from '../expandTile';
import {type CardCategory, type Features} from '../records';
import {rowStyles} from './rowStyles';
import {SkeletonShimmer} from './SkeletonShimmer';
import {TileIcon} from './TileIcon';
import {TileImages} from './TileImages';

interface RowTileProps {
  tile: ExpandedTile;
  type: CardCategory;
  features: Features;
  isActive: boolean;
  isHorizontal: boolean;
}

/** A line of text between icons: a menu's entry, a tab of a strip, a coloured hint. */
export function RowTile({tile, type, features, isActive, isHorizontal}: RowTileProps) {
  const style = rowStyles(type, {isActive, isHorizontal, look: tile.dynamicProps ?? {}});
  return (
    <View>
      <Row justify="space-between" style={style.box}>
        <Row spacing={8} style={style.left}>
          {features.hasLeftIcons && <TileIcon icon={tile.leftIcon} />}
          {!!tile.content && (
            <Text numberOfLines={1} style={style.title}>
              {tile.content}
            </Text>
          )}
        </Row>
        {features.hasRightIcons && <TileIcon icon={tile.rightIcon} />}
        {tile.loading && <SkeletonShimmer />}
      </Row>
      <TileImages tile={tile} />
    </View>
  );
}
