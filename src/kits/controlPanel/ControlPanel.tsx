import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {sortByOrder} from '@/runtime/util';
import {Flex, Row} from '@/ui/layout';
import {OvColors} from '@/ui/theme';
import {type TutorialStep, TutorialView} from '@/ui/tutorial';
import {ControlPanelTile} from './ControlPanelTile';
import {Pager} from './Pager';
import {
  type ControlPanelKey,
  type ControlPanelTileData,
  isKnown,
  type KnownTile,
  type TileListing,
} from './tiles';

interface ControlPanelProps {
  data?: readonly ControlPanelTileData[];
  listing?: TileListing;
  onAction: (key: string, isEditable?: boolean) => void;
  /** Tiles that the screen's tour points at. */
  tutorial?: Partial<Record<ControlPanelKey, TutorialStep>>;
  itemsPerPage?: number;
}

const chunks = <Item,>(items: readonly Item[], size: number): Item[][] =>
  Array.from({length: Math.ceil(items.length / size)}, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );

/** So wide a screen has room for three tiles in a row, in letters of the usual size. */
const THREE_TILES = 350;

/** The figures of a listing at a glance, each with what can be done about it. */
export function ControlPanel({
  data = [],
  listing = {},
  onAction,
  tutorial = {},
  itemsPerPage = 6,
}: ControlPanelProps) {
  const {width, fontScale} = useWindowDimensions();
  const itemsPerRow = width / fontScale < THREE_TILES ? 2 : 3;
  const tiles = sortByOrder(data.filter(isKnown));
  const emptyPlaces = (itemsPerPage - (tiles.length % itemsPerPage)) % itemsPerPage;
  const places = [...tiles, ...Array<undefined>(emptyPlaces).fill(undefined)];

  const drawTile = (tile: KnownTile) => {
    const step = tutorial[tile.key];
    const drawn = (
      <ControlPanelTile
        tile={tile}
        listing={listing}
        onPress={() => onAction(tile.key, tile.isEditable ?? undefined)}
      />
    );
    return step ? <TutorialView {...step}>{drawn}</TutorialView> : drawn;
  };
  const pages = chunks(places, itemsPerPage).map(page =>
    chunks(page, itemsPerRow).map((row, index) => (
      <Row key={index} align="stretch" style={index > 0 && styles.lineAbove}>
        {row.map((tile, column) => (
          <Flex key={column} style={tile && column > 0 && styles.lineBefore}>
            {tile && drawTile(tile)}
          </Flex>
        ))}
      </Row>
    )),
  );
  return (
    <View style={styles.panel}>
      <Pager pages={pages} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {backgroundColor: OvColors.White},
  lineAbove: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: OvColors.GrayBottomBorder,
  },
  lineBefore: {
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: OvColors.GrayBottomBorder,
  },
});
