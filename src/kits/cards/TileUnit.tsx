import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {Column, Row} from '@/ui/layout';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {Separator} from './Separator';
import {type TileGroupProps} from './TileGroup';
import {Tile} from './tiles/Tile';
import {useFirstView} from './ordersViews';

const SHOWN_AT_FIRST = 2;

/** The tiles of one group. A long group may begin folded. */
export function TileUnit({group, features, type}: TileGroupProps) {
  const [isExpanded, setExpanded] = useState(false);
  const [activeIndex, setActiveIndex] = useState(0);
  useFirstView(group.props[0]);

  const tiles = group.props;
  const threshold = features.showMoreThreshold || SHOWN_AT_FIRST;
  const isLong = features.hasShowMore && tiles.length > threshold;
  const shown = isLong && !isExpanded ? tiles.slice(0, threshold) : tiles;
  const isHorizontal = type === 'HTILE' || !!group.horizontalView;

  return (
    <Column>
      <TileLayout group={group} features={features} type={type}>
        {shown.map((tile, index) => (
          <Tile
            key={index}
            tile={tile}
            subtype={group.subtype}
            type={type}
            features={features}
            isActive={index === activeIndex}
            isHorizontal={isHorizontal}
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
    </Column>
  );
}

/** Below each other, side by side in a row that scrolls, or side by side on as many lines as it takes. */
function TileLayout({
  group: {subtype, horizontalView, scrollable},
  features: {hasPropSeparator},
  type,
  children,
}: TileGroupProps & {children: ReactNode}) {
  const ItemSeparator = hasPropSeparator ? Separator : undefined;
  if (scrollable && (type === 'HTILE' || horizontalView)) {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        {children}
      </ScrollView>
    );
  }
  if (scrollable || (horizontalView === false && type !== 'HTILE')) {
    return <Column ItemSeparator={ItemSeparator}>{children}</Column>;
  }
  return (
    <Row
      wrap="wrap"
      justify={subtype === 'row' ? 'flex-start' : 'space-between'}
      style={hasPropSeparator && styles.apart}>
      {children}
    </Row>
  );
}

const ShowMore = ({isExpanded, onPress}: {isExpanded: boolean; onPress: () => void}) => (
  <Text role="button" aria-expanded={isExpanded} style={styles.showMore} onPress={onPress}>
    {isExpanded ? 'View less' : 'View all'}
  </Text>
);

const styles = StyleSheet.create({
  apart: {columnGap: 8},
  showMore: {padding: 12, textAlign: 'center', fontSize: 12, lineHeight: 16, color: OvColors.Blue},
});
