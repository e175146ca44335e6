import {box, type Shape} from '../shapes';

/** What a piece of each vertical looks like: its usual colour, and its shapes in a given one. */
export type Pieces = Record<string, [usual: string, shapes: (colour: string) => Shape[]]>;

/** The colours that products come in, by the name in their titles. */
export const colours: Record<string, string> = {
  maroon: '#96254a',
  red: '#d8403f',
  pink: '#e8709b',
  yellow: '#f2b632',
  green: '#2e9363',
  blue: '#3577d4',
  navy: '#2a3e78',
  black: '#343a46',
  brown: '#99653c',
};

export const steel = '#b3becb';
export const copper = '#c9783f';
export const cream = '#fbf3e2';
export const white = '#ffffff';
export const gold = '#f4c04e';
export const leaf = '#3f9a55';

export const label = (top: number, bottom: number) => box(cream, 1, [30, top], [70, bottom]);
