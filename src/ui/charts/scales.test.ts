/*
 * Checks the value axes: which ticks lie between two ends, how much room the values get, and when
 * an axis has exactly five ticks.
 */
import {fiveTickDomain, roomyDomain, ticksBetween} from './scales';

// For 0 to 0.9 the step is 0.2; a tick at 1 is worked out, too, but dropped as it lies above the
// end.
test.each([
  [0, 100, [0, 20, 40, 60, 80, 100]],
  [0, 70.5, [0, 10, 20, 30, 40, 50, 60, 70]],
  [0, 0.9, [0, 0.2, 0.4, 0.6, 0.8]],
  [0, 0.6, [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6]],
  [-25, 10, [-25, -20, -15, -10, -5, 0, 5, 10]],
])('ticks from %d to %d', (low, high, ticks) => expect(ticksBetween(low, high)).toEqual(ticks));

test.each([
  ['nothing', [], 0, 100],
  ['only 0', [0, 0], 0, 100],
  ['gains', [47, 12], 0, 70.5],
  ['losses alone', [-30, -5], -30, 0],
  ['both', [-30, 20], -30, 30],
])('room for %s', (_name, values, low, high) => {
  expect(roomyDomain(values)).toMatchObject({low, high});
});

// For 47 the roomy domain up to 70.5 has eight ticks. The search then ends at 1.8 times the value,
// 84.6, where the step is 20.
test.each([
  [3, [0, 1, 2, 3, 4]],
  [47, [0, 20, 40, 60, 80]],
  [100, [0, 50, 100, 150, 200]],
  [1, [0, 0.5, 1, 1.5, 2]],
])('five ticks for %d', (highest, ticks) => {
  expect(fiveTickDomain([highest]).ticks).toEqual(ticks);
});

test('an axis of losses has its ticks, too', () => {
  expect(fiveTickDomain([-30, -5]).ticks).toEqual([-30, -25, -20, -15, -10, -5, 0]);
});

// The values grow by 1.3% each, from 0.001 to beyond a hundred million.
test('whatever the highest value, five ticks reach it', () => {
  const values = Array.from({length: 2_000}, (_, index) => 1.013 ** index / 1_000);
  const missed = values.filter(value => {
    const {ticks} = fiveTickDomain([value]);
    return ticks.length !== 5 || ticks[4] < value;
  });
  expect(missed).toEqual([]);
});
