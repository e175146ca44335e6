import {addCommas, readableNum, round} from './numbers';

/** As servers send it: a number, or a text that may have its commas, and even its "₹", already. */
export type Amount = number | string | null | undefined;

/** NaN for what has no number in it: it is not 0. */
const amountOf = (amount: Amount): number =>
  typeof amount === 'string' ? Number(amount.replace(/[₹,\s]/g, '') || NaN) : (amount ?? NaN);

function write(amount: Amount, digitsOf: (value: number) => string): string {
  const value = amountOf(amount);
  if (Number.isNaN(value)) return amount ? String(amount) : '₹--';
  return (value < 0 ? '-₹' : '₹') + digitsOf(Math.abs(value));
}

function exactDigits(value: number) {
  const rounded = round(value);
  return addCommas(Number.isInteger(rounded) ? rounded : rounded.toFixed(2));
}

/** How the app writes money: "₹1,24,500", "₹308.80", "-₹590"; "₹--" while nobody knows it. */
export const rupees = (amount: Amount) => write(amount, exactDigits);

/** Money where there is little room: "₹3.6L". Below a thousand it is written as everywhere. */
export const shortRupees = (amount: Amount, decimals = 1) =>
  write(amount, value =>
    value < 1000 ? exactDigits(value) : readableNum(value, {decimal: decimals}),
  );
