import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {useTabContext} from '@/shell/navigation';
import {Column, KeptRoom, Row} from '@/ui/layout';
import {PressableText} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {type LiveTile, liveTilesOf, sourcesOf} from './liveTiles';
import {useFirstView, viewOf} from './ordersViews';
import {type CardCategory, type Features, type TileListItem} from './records';
import {Separator} from './Separator';
import {TileSources} from './sources/tileDataSources';
import {Tile} from './tiles/Tile';

const SHOWN_AT_FIRST = 2;

export interface TileUnitProps {
  group: TileListItem;
  features: Features;
  type: CardCategory;
}

/** The tiles of one group, with their live figures. */
export function TileUnit({group, ...card}: TileUnitProps) {
  const ids = sourcesOf(group);
  const tilesOf = (known: Parameters<typeof liveTilesOf>[1]) => (
    <Tiles group={group} tiles={liveTilesOf(group, known)} {...card} />
  );
  if (!ids.length) return tilesOf({});
  return (
    <TileSources ids={ids}>
      {known => (
        <KeptRoom
          name={`tiles/${ids.join()}`}
          isWaiting={Object.values(known).some(({loading}) => loading)}>
          {tilesOf(known)}
        </KeptRoom>
      )}
    </TileSources>
  );
}

/** A long group may begin folded. */
function Tiles({group, tiles, features, type}: TileUnitProps & {tiles: LiveTile[]}) {
  const [isExpanded, setExpanded] = useState(false);
  const [activeIndex, setActiveIndex] = useState(0);
  const {activeView} = useTabContext();
  useFirstView(group.props?.[0]);

  const threshold = features.showMoreThreshold || SHOWN_AT_FIRST;
  const isLong = features.hasShowMore && tiles.length > threshold;
  const shown = isLong && !isExpanded ? tiles.slice(0, threshold) : tiles;

  if (!tiles.length) return group.heading ? <View style={styles.none} /> : null;
  return (
    <>
      <TileLayout group={group} features={features} type={type}>
        {shown.map((tile, index) => (
          <Tile
            key={index}
            tile={tile}
            subtype={group.subtype}
            type={type}
            features={features}
            isActive={viewOf(tile) ? viewOf(tile) === activeView : index === activeIndex}
            isHorizontal={type === 'HTILE' || !!group.horizontalView}
            onPress={() => setActiveIndex(index)}
          />
        ))}
      </TileLayout>
      {isLong && (
        <>
          <Separator />
          <ShowMore isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)} />
        </>
      )}
    </>
  );
}

/** Below each other, side by side in a row that scrolls, or side by side on as many lines as it takes. */
function TileLayout({
  group: {subtype, horizontalView, scrollable, props},
  features: {hasPropSeparator},
  type,
  children,
}: TileUnitProps & {children: ReactNode}) {
  const ItemSeparator = hasPropSeparator ? Separator : undefined;
  const role = (props ?? []).some(viewOf) ? 'tablist' : undefined;
  if (scrollable && (type === 'HTILE' || horizontalView)) {
    return (
      <ScrollView
        role={role}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={spaces[type]}>
        {children}
      </ScrollView>
    );
  }
  if (scrollable || (horizontalView === false && type !== 'HTILE')) {
    return (
      <Column role={role} ItemSeparator={ItemSeparator} style={spaces[type]}>
        {children}
      </Column>
    );
  }
  return (
    <Row
      role={role}
      wrap="wrap"
      justify={subtype === 'row' ? 'flex-start' : 'space-between'}
      style={[hasPropSeparator && styles.apart, spaces[type]]}>
      {children}
    </Row>
  );
}

const ShowMore = ({isExpanded, onPress}: {isExpanded: boolean; onPress: () => void}) => (
  <PressableText aria-expanded={isExpanded} style={styles.showMore} onPress={onPress}>
    {isExpanded ? 'View less' : 'View all'}
  </PressableText>
);

/** Around the tiles of a group. */
const spaces: Partial<Record<CardCategory, ViewStyle>> = {
  HTILE: {paddingHorizontal: 6},
  DYNAMICTILE: {columnGap: 8, paddingHorizontal: 8, paddingBottom: 12},
};

const styles = StyleSheet.create({
  /** Below a heading whose figures can't be had. */
  none: {height: 12},
  apart: {columnGap: 8},
  // As high as its tiles: on phones it would take all the room that there is.
  scroll: {flexGrow: 0},
  showMore: {padding: 12, textAlign: 'center', fontSize: 12, lineHeight: 16, color: OvColors.Blue},
});
