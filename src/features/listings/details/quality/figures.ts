import {LQS_GRADES} from '@/kits/listings';
import {round} from '@/ui/format';
import {OvColors} from '@/ui/theme';
import {type LqsComparison, type LqsGradeDetail, type SimilarListing} from './records';

export const NOT_ENOUGH_RATINGS = 'Not Enough Ratings';
export const NOT_ENOUGH_ORDERS = 'Not Enough Orders Delivered';

/** A measure, or why there is none. */
export type Figure = number | string;

export interface Figures {
  rating: Figure;
  returns: Figure;
}

/** Rounded for the seller; 0 where there is no number. */
export const twoDecimals = (value?: Figure | null): number => round(Number(value) || 0);

const hasBit = (value: number | null | undefined, bit: 1 | 2) => ((value ?? 0) & bit) !== 0;

/** The figures that stand for the listing: counted ones, unless only an estimate counts. */
export function figuresOf({metrics}: LqsComparison, {is_derived_value}: LqsGradeDetail): Figures {
  const {act_ratings, act_returns, ml_ratings, ml_returns} = metrics?.[0] ?? {};
  const counted = {
    rating: !hasBit(is_derived_value, 1) && act_ratings?.value,
    returns: !hasBit(is_derived_value, 2) && act_returns?.value,
  };
  return {
    rating: counted.rating || ml_ratings?.value || NOT_ENOUGH_RATINGS,
    returns: counted.returns || ml_returns?.value || NOT_ENOUGH_ORDERS,
  };
}

export const lastWeekOf = ({metrics}: LqsComparison) => ({
  rating: metrics?.[0]?.hist_ratings?.value,
  returns: metrics?.[0]?.hist_returns?.value,
});

/** What similar products reach at best: the most stars, and the fewest returns. */
export function bestOf(similar: readonly SimilarListing[]) {
  const measures = similar.map(({metrics}) => metrics?.[0] ?? {});
  return {
    rating: Math.max(-1, ...measures.map(({act_ratings}) => act_ratings?.value ?? -1)),
    returns: Math.min(
      Number.MAX_VALUE,
      ...measures.map(({act_returns}) => act_returns?.value ?? Number.MAX_VALUE),
    ),
  };
}

/** What the listing should reach next: the next grade's figures, or at the top the best others'. */
export function goalsOf(grade: string, comparison: LqsComparison) {
  if (grade === 'Excellent') return bestOf(comparison.similar_listings_details ?? []);
  const {listing_avg_rating, listing_rvp_percentage} = comparison.next_lqs_band ?? {};
  return {rating: listing_avg_rating || 0, returns: listing_rvp_percentage || 0};
}

const colourOf = (grade: string) => LQS_GRADES[grade]?.color;

/** Green above the goal, red below it, and orange near it. */
export function colourBesideGoal(value: number, goal: number, near: number): string {
  const ahead = round(value - goal);
  const grade = ahead > near ? 'Excellent' : ahead < -near ? 'Bad' : 'Average';
  return colourOf(grade) ?? OvColors.Gray3;
}
