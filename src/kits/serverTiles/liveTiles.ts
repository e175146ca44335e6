import {type TileListItem, type TileProp, type Variables} from './records';
import {isSource} from './sources/tileDataSources';
import {type TileData} from './sources/tileData';

export interface LiveTile extends TileProp {
  loading?: boolean;
}

/** A source for all tiles of a group, or one for each. */
const sourceOf = ({parentApi}: TileListItem, {apiId}: TileProp) => parentApi || apiId;

export const sourcesOf = (group: TileListItem): string[] => [
  ...new Set((group.props ?? []).map(tile => sourceOf(group, tile)).filter(isSource)),
];

/** Placeholders of other names keep what the record has for them. */
const fill = (variables: Variables, figures: NonNullable<TileData['figures']>): Variables =>
  Object.fromEntries(
    Object.entries(variables).map(([placeholder, value]) => {
      const name = placeholder.replace(/[${}]/g, '');
      return [placeholder, name in figures ? (figures[name] ?? '') : value];
    }),
  );

/** As long as names mostly are. */
const SOME_NAME = 'LunchBox';

/** A tile that loads is as large as its texts will be. */
const standIns = (variables: Variables | null | undefined) =>
  variables &&
  Object.fromEntries(Object.entries(variables).map(([name, text]) => [name, text || SOME_NAME]));

/** The tiles that have something to tell, with the figures that their sources know. */
export const liveTilesOf = (
  group: TileListItem,
  known: Readonly<Record<string, TileData>>,
): LiveTile[] =>
  (group.props ?? []).flatMap((tile): LiveTile[] => {
    const data = known[sourceOf(group, tile) ?? ''];
    if (!data) return [tile];
    if (data.loading) return [{...tile, loading: true, variables: standIns(tile.variables)}];
    if (!data.figures) return [];
    return [{...tile, variables: tile.variables && fill(tile.variables, data.figures)}];
  });
