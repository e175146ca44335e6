type Value = number | string | null | undefined;

/** Rounds halves upwards: -2.5 becomes -2. */
export function round(value: number, digits = 2) {
  const factor = 10 ** digits;
  return Math.round(value * factor) / factor;
}

/** Whether a text may stand in a number field, half-typed numbers such as "-" and "12." included. */
export function isNumber(value: unknown, decimals = 2, allowNegative = true) {
  const fraction = decimals > 0 ? `\\.?(\\d{1,${decimals}})?` : '';
  return new RegExp(`^${allowNegative ? '-?' : ''}\\d*${fraction}$`).test(String(value).trim());
}

export const isNumeric = (value: unknown) =>
  value !== null && value !== undefined && isNumber(value);

/** Indian digit grouping: 1234567 becomes "12,34,567". */
export function addCommas(value: Value): string {
  if (value === null || value === undefined || Number.isNaN(Number(value))) return '';
  const text = String(value).trim();
  if (!isNumber(text, 100)) return text;
  const [whole, fraction] = text.split('.');
  const grouped = whole.replace(/(\d)(?=(\d\d)+\d$)/g, '$1,');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

const units = [
  {from: 1e7, unit: 'Cr'},
  {from: 1e5, unit: 'L'},
  {from: 1e3, unit: 'K'},
];

interface ReadableNumOptions {
  /** Numbers below it are written out. */
  threshold?: number;
  decimal?: number;
}

/** A short text with the unit K, L (lakh) or Cr (crore). */
export function readableNum(value: Value, {threshold, decimal = 1}: ReadableNumOptions = {}) {
  const number = typeof value === 'string' && !value.trim() ? NaN : Number(value ?? NaN);
  if (Number.isNaN(number)) return '';
  const isWrittenOut = !!threshold && number < threshold;
  const {from, unit} = (!isWrittenOut && units.find(({from}) => Math.abs(number) >= from)) || {
    from: 1,
    unit: '',
  };
  return addCommas(round(number / from, decimal)) + unit;
}

/** The value on the line between two points; outside them, the nearer point's. */
export function interpolateValue(
  x: number,
  [x0, x1]: readonly [number, number],
  [y0, y1]: readonly [number, number],
) {
  if (x < x0) return y0;
  if (x > x1) return y1;
  return y0 + ((x - x0) * (y1 - y0)) / (x1 - x0);
}
