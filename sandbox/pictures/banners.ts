import {area, box, type Drawing, dot, line, type Shape} from './shapes';

const banner = (ground: string, ...shapes: Shape[]): Drawing => ({
  width: 390,
  height: 130,
  shapes: [box(ground, 1, [0, 0], [390, 130]), ...shapes],
});

const kite = (colour: string, x: number, y: number, size: number): Shape[] => [
  line('#ffffff', 0.8, [x, y + size], [x - 10, y + size + 30], [x + 6, 130]),
  area(colour, 1, [x, y - size], [x + size * 0.8, y], [x, y + size], [x - size * 0.8, y]),
  line('#ffffff', 1, [x, y - size], [x, y + size]),
  line('#ffffff', 1, [x - size * 0.8, y], [x + size * 0.8, y]),
];

const bar = (x: number, height: number): Shape =>
  box('#ffffff', 4, [x, 108 - height], [x + 26, 108]);

export const star = (x: number, y: number, size: number): Shape =>
  area(
    '#ffc107',
    1.5,
    ...Array.from({length: 10}, (_, corner) => {
      const reach = corner % 2 ? size * 0.45 : size;
      const angle = (corner * Math.PI) / 5;
      return [x + reach * Math.sin(angle), y - reach * Math.cos(angle)] as [number, number];
    }),
  );

/** What the marketplace advertises to its sellers. */
export const banners: Record<string, Drawing> = {
  'kite-sale': banner(
    '#1d3fc4',
    dot('#ffc107', 330, 34, 20),
    ...kite('#e0394a', 80, 48, 32),
    ...kite('#26a541', 170, 66, 24),
    ...kite('#f2652a', 246, 42, 28),
  ),
  'growth-plans': banner(
    '#0f7a5c',
    bar(70, 26),
    bar(112, 42),
    bar(154, 38),
    bar(196, 62),
    bar(238, 84),
    line('#ffc107', 3, [66, 66], [128, 48], [168, 54], [252, 16], [300, 12]),
  ),
  'on-time-rewards': banner('#5b2a9d', star(90, 70, 30), star(195, 62, 44), star(300, 70, 30)),
};
