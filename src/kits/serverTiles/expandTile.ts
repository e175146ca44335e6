import {type LiveTile} from './liveTiles';
import {type Variables} from './records';

const texts = ['statistic', 'topHeading', 'bottomHeading', 'content', 'rightIcon'] as const;

/** The name of a vertical as sellers read it: "MOBILE_COVER" becomes "MOBILE COVER". */
export const formatCategory = (vertical: string): string =>
  vertical
    .replace(/[^A-Za-z0-9]+/g, ' ')
    .replace(/[^ ]+/g, word => word[0].toUpperCase() + word.slice(1));

/** The tile's values of a family such as "{$url1}" to "{$url3}". */
const valuesOf = (variables: Variables, family: string) =>
  [1, 2, 3].map(number => variables[`{$${family}${number}}`] ?? '');

export interface ExpandedTile extends LiveTile {
  /** What the tile's pictures show: names of verticals, or addresses. */
  images?: string[];
}

/** The tile as it is drawn, with its values in place of the placeholders. */
export function expandTile(tile: LiveTile): ExpandedTile {
  const {variables: given, dynamicProps} = tile;
  if (!given) return tile;
  const [topSellers, soldOuts] = ['topSeller', 'soldOut'].map(family =>
    valuesOf(given, family)
      .filter(Boolean)
      .slice(0, dynamicProps?.noOfCategory ?? 1),
  );
  const variables = {
    ...given,
    '{$topSellers}': topSellers.map(formatCategory).join(', '),
    '{$soldOuts}': soldOuts.map(formatCategory).join(', '),
  };
  // A text names each of its values once: what repeats stays as it is written.
  const expand = (text: string) =>
    Object.entries(variables).reduce(
      (expanded, [placeholder, value]) => expanded.replace(placeholder, () => value),
      text,
    );
  const expanded = texts.map(name => [name, tile[name] && expand(tile[name])]);
  const images = [topSellers, soldOuts].find(names => names.length) ?? valuesOf(given, 'url');
  return {...tile, ...Object.fromEntries(expanded), images};
}
