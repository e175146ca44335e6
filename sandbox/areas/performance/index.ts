import {insights} from './insights';
import {overview} from './overview';
import {reviews} from './reviews';

// The reviews come before the insights, which take every other widget.
export const performance = [overview, reviews, insights];
