const MOST_LINES = 7;

/** Round numbers from 0 to above the highest value, for the lines behind a graph. */
export function ticksUpTo(highest: number): number[] {
  const closest = Math.max(highest / (MOST_LINES - 2), 1);
  const magnitude = 10 ** Math.floor(Math.log10(closest));
  const step = [1, 2, 5, 10].map(one => one * magnitude).find(one => one >= closest)!;
  return Array.from({length: Math.ceil(highest / step) + 1}, (_, index) => index * step);
}
