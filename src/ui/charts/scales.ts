/** The step of 1, 2 or 5 times a power of ten that is nearest to a rough one. */
function roundStep(rough: number) {
  const power = Math.floor(Math.log10(rough));
  const part = rough / 10 ** power;
  const factor =
    part >= Math.sqrt(50) ? 10 : part >= Math.sqrt(10) ? 5 : part >= Math.sqrt(2) ? 2 : 1;
  return {factor, power};
}

/** Round numbers from `low` to `high`, some five of them. */
export function ticksBetween(low: number, high: number): number[] {
  const {factor, power} = roundStep((high - low) / 5);
  // Steps below 1 are reached by a division, which is exact: 0.6, not 0.6000000000000001.
  const tickAt = (place: number) =>
    power < 0 ? (place * factor) / 10 ** -power : place * factor * 10 ** power;
  const first = Math.round(low / tickAt(1));
  const last = Math.round(high / tickAt(1));
  return Array.from({length: last - first + 1}, (_, index) => tickAt(first + index)).filter(
    tick => tick >= low && tick <= high,
  );
}

/** What an axis shows: its ends, and the values that are written beside it. */
export interface Domain {
  low: number;
  high: number;
  ticks: number[];
}

const domainOf = (low: number, high: number): Domain => ({
  low,
  high,
  ticks: ticksBetween(low, high),
});

/** Room for the values and half as much above them; below 0 only as far as they reach. */
export function roomyDomain(values: readonly number[]): Domain {
  const lowest = Math.min(0, ...values);
  const highest = Math.max(0, ...values);
  return lowest === 0 && highest === 0 ? domainOf(0, 100) : domainOf(lowest, 1.5 * highest);
}

/** The same with five ticks, the fifth at or above the values. Below 0 there may be no such domain. */
export function fiveTickDomain(values: readonly number[]): Domain {
  const roomy = roomyDomain(values);
  const highest = Math.max(0, ...values);
  if (roomy.low < 0 || highest === 0) return roomy;
  const others = Array.from({length: 16}, (_, tenths) => domainOf(0, (1 + tenths / 10) * highest));
  const fits = ({ticks}: Domain) => ticks.length === 5 && ticks[4] >= highest;
  return [roomy, ...others].find(fits) ?? roomy;
}

/** Of a step from one category to the next, so much stays empty. */
const GAP = 0.3;

/** The categories side by side. One that comes twice has one place. */
export function bandsOf(names: readonly string[], from: number, to: number) {
  const places = [...new Set(names)];
  const step = (to - from) / (places.length + GAP);
  return {
    places,
    width: step * (1 - GAP),
    /** Where a category begins; nothing for one that is not on the axis. */
    startOf(name: string): number | undefined {
      const place = places.indexOf(name);
      return place < 0 ? undefined : from + step * (GAP + place);
    },
  };
}

export type Bands = ReturnType<typeof bandsOf>;
