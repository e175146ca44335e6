import {box, type Drawing, type Shape} from './shapes';

export const blue = '#2a55e5';
export const navy = '#172b6b';
export const yellow = '#ffc107';
export const white = '#ffffff';
export const grey = '#8a94a6';
export const green = '#26a541';
export const red = '#e0394a';

/** A square with round corners and something on it. */
export const tile = (ground: string, ...shapes: Shape[]): Drawing => ({
  width: 100,
  height: 100,
  shapes: [box(ground, 12, [0, 0], [100, 100]), ...shapes],
});
