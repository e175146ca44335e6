import {readableNum} from '@/ui/format';

/** What a source knows so far. */
export interface TileData {
  loading: boolean;
  /** By the names of the placeholders that they fill; none where there is nothing to tell. */
  figures: Readonly<Record<string, string | undefined>> | null;
}

/** A score may also be a word. */
export const figureText = (figure: number | string) => readableNum(figure) || String(figure);

/** The first of a list, for placeholders such as "{$tag1}" to "{$tag4}". */
export const numbered = (name: string, list: readonly string[], length = 3) =>
  Object.fromEntries(Array.from({length}, (_, index) => [`${name}${index + 1}`, list[index]]));
