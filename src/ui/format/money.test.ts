/*
 * Checks the full and the short form of money, including texts that already have commas or a "₹".
 */
import {rupees, shortRupees} from './money';

test.each([
  [14999, '₹14,999'],
  [308.8, '₹308.80'],
  [0.1 + 0.2, '₹0.30'],
  [99.999, '₹100'],
  [-590, '-₹590'],
  ['-590.00', '-₹590'],
  ['₹-1,25,000.5', '-₹1,25,000.50'],
  [0, '₹0'],
  [null, '₹--'],
  ['', '₹--'],
  ['On request', 'On request'],
])('the amount %p reads %s', (amount, text) => expect(rupees(amount)).toBe(text));

// 360000 is divided by 100000, hence 3.6 and L; 999.5 stays below 1000 and keeps its two decimals.
test.each([
  [999.5, '₹999.50'],
  [-1500, '-₹1.5K'],
  ['360000', '₹3.6L'],
  [undefined, '₹--'],
])('the amount %p reads %s where there is little room', (amount, text) =>
  expect(shortRupees(amount)).toBe(text),
);
