import {type ReactNode} from 'react';
import {type RecordKind} from '@/runtime/renewal';

/** What the navigator gives to a screen. */
export interface ScreenProps<Params = object | undefined> {
  route: {key: string; name: string; params: Readonly<Params>};
}

/** All that a link says arrives as text: a number or a record, too, and a word that nobody knows. */
export type FromLink<Params> = {[Name in keyof Params]: Params[Name] | string};

interface Row<Params> {
  /** What the browser's tab says. */
  title: string;
  /** The file of the screen, which is fetched when it is first opened. */
  load: () => Promise<{default: (props: ScreenProps<Params>) => ReactNode}>;
  /** How it comes in, where that is not the phone's own way. */
  animation?: 'none' | 'slide_from_bottom';
  /**
   * A link lays nothing beneath it: the way back is where the seller was, not the area's first screen. With
   * the name of a parameter, only a link that gives this one.
   */
  opensAlone?: true | (keyof NonNullable<Params> & string);
}

export type ScreenRow<Params = never> =
  | (Row<Params> & {path?: undefined})
  /** The link path below the area's opens it. */
  | (Row<FromLink<Params>> & {path: string});

/**
 * The screens of one area, by route name, with the parameters that each takes. The first is the
 * area's home: it lies beneath what a link opens.
 */
export interface Area<Screens extends object = Record<string, never>> {
  /**
   * Its screens ask again whenever the seller has changed something. Where they show these records and no
   * others, naming them here saves calls.
   */
  shows?: readonly [RecordKind, ...RecordKind[]];
  /** The link path of the area; missing: no link leads there. */
  path?: string;
  screens: {readonly [Name in keyof Screens]: ScreenRow<Screens[Name]>};
}

/** Any area, for code that draws or links them all. */
export interface AnyArea {
  shows?: readonly RecordKind[];
  path?: string;
  screens: Readonly<Record<string, ScreenRow>>;
}

export const firstScreenOf = ({screens}: AnyArea): string => Object.keys(screens)[0];
