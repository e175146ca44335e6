import {addCommas} from './numbers';

/** "1 order", "1,500 orders", and "-- orders" while nobody knows. */
export function counted(
  count: number | string | null | undefined,
  noun: string,
  plural = `${noun}s`,
): string {
  const figure = typeof count === 'number' ? addCommas(count) : (count ?? '--');
  return `${figure} ${Number(count) === 1 ? noun : plural}`;
}

/** "Available (13)"; without the number where nobody knows it. */
export const withCount = (name?: string | null, count?: number | string | null): string =>
  [name, count != null && `(${count})`].filter(Boolean).join(' ');
