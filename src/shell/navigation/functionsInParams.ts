import {isRecord} from '@/runtime/util';

/**
 * Routes carry plain data: what can call something waits here, and a slip stands in its place until
 * the screen is drawn. It is forgotten with the route. Addresses tell no slips, so a browser's reload
 * opens the screen without them.
 */
const waiting = new WeakMap<object, unknown>();

/** Neither a function nor of a class of its own, nor holding one anywhere. */
function isPlain(value: unknown): boolean {
  if (Array.isArray(value)) return value.every(isPlain);
  if (!isRecord(value)) return typeof value !== 'function';
  const kind = Object.getPrototypeOf(value) as unknown;
  return (kind === Object.prototype || kind === null) && Object.values(value).every(isPlain);
}

function leaveSlip(value: unknown): object {
  const slip = {};
  waiting.set(slip, value);
  return slip;
}

const mapValues = (params: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, change(value)]));

export const withSlips = (params: object): object =>
  mapValues(params, value => (isPlain(value) ? value : leaveSlip(value)));

const isSlip = (value: unknown): value is object => isRecord(value) && waiting.has(value);

/** Whoever comes to the route again, by a browser's way forward, finds nothing to call. */
export const forgetSlips = (params: object = {}): void =>
  Object.values(params)
    .filter(isSlip)
    .forEach(slip => waiting.set(slip, undefined));

/** The same parameters where there is nothing to hand out: screens react to other ones. */
export const withoutSlips = <Params extends object | undefined>(params: Params): Params =>
  params && Object.values(params).some(isSlip)
    ? (mapValues(params, value => (isSlip(value) ? waiting.get(value) : value)) as Params)
    : params;
