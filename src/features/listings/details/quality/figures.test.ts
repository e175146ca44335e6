/*
 * Pins down how the quality figures are chosen, coloured and given goals. The tables cover the
 * choice between act and ml values and the edges of the colour bands, and the last test covers
 * where the goals come from.
 */
import {OvColors} from '@/ui/theme';
import {bestOf, colourBesideGoal, figuresOf, goalsOf, NOT_ENOUGH_RATINGS} from './figures';

/**
 * Wraps plain numbers the way the reply does: {act_returns: 8} becomes {metrics: [{act_returns:
 * {value: 8}}]}.
 */
const measured = (values: Record<string, number>) => ({
  metrics: [Object.fromEntries(Object.entries(values).map(([name, value]) => [name, {value}]))],
});

// The first case takes the ml rating, the second the ml returns. In the third a rating of 0
// becomes the text, while returns of 0 give way to the ml value of 7.5.
test.each([
  [{act_ratings: 4.3, ml_ratings: 3.9, act_returns: 8}, 1, {rating: 3.9, returns: 8}],
  [{act_ratings: 4.3, act_returns: 8, ml_returns: 7}, 2, {rating: 4.3, returns: 7}],
  [
    {act_ratings: 0, act_returns: 0, ml_returns: 7.5},
    0,
    {rating: NOT_ENOUGH_RATINGS, returns: 7.5},
  ],
])('%j, estimated %s, stand as %j', (values, is_derived_value, figures) =>
  expect(figuresOf(measured(values), {is_derived_value})).toEqual(figures),
);

const {Red8: red, Orange: orange, Green5: green} = OvColors;

// The edges belong to orange: 4.1 and 4.5 both lie 0.2 from 4.3. In floating point 4.5 - 4.3 comes
// out slightly above 0.2, so comparing the bare difference would turn that case green.
test.each([
  [4, 4.3, 0.2, red],
  [4.1, 4.3, 0.2, orange],
  [4.5, 4.3, 0.2, orange],
  [4.6, 4.3, 0.2, green],
  // Returns: the fewer, the better.
  [-7, -10, 2.5, green],
  [-7.5, -10, 2.5, orange],
  [-13, -10, 2.5, red],
])('%s beside the goal %s is told in its colour', (value, goal, near, colour) =>
  expect(colourBesideGoal(value, goal, near)).toBe(colour),
);

test('the best listings are held against the best of others, all others against the next grade', () => {
  const similar = [
    {metrics: [{act_ratings: {value: 4.8}, act_returns: {value: 5}}]},
    {metrics: null},
    {metrics: [{act_ratings: {value: 4.5}, act_returns: {value: 3}}]},
  ];
  // Rating and returns are picked separately, 4.8 from the first listing and 3 from the last; the
  // one without metrics is passed over.
  expect(bestOf(similar)).toEqual({rating: 4.8, returns: 3});
  const comparison = {
    similar_listings_details: similar,
    next_lqs_band: {listing_avg_rating: 4.2, listing_rvp_percentage: 9},
  };
  expect(goalsOf('Excellent', comparison)).toEqual({rating: 4.8, returns: 3});
  expect(goalsOf('Good', comparison)).toEqual({rating: 4.2, returns: 9});
});
