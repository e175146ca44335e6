import {type ReactElement} from 'react';
import {OrvantaFeedback} from './OrvantaFeedback';
import {OrvantaRating} from './OrvantaRating';

/**
 * What follows the stars, in the same drawer: happy sellers are asked to rate the app, all others
 * for the reason.
 *
 *     const {drawer} = useHelperViews();
 *     onRatingsSelected(rating, drawer.show, drawer.hide, 'L1_Manual');
 */
export function onRatingsSelected(
  rating: number,
  show: (content: ReactElement) => void,
  closeDrawer: () => void,
  component: string,
  // Most features' ratings are gathered under the one that asked first.
  category = 'LISTINGS_20_1',
): void {
  const next = {category, closeDrawer};
  show(
    rating > 3 ? (
      <OrvantaRating {...next} />
    ) : (
      <OrvantaFeedback {...next} component={component} rating={rating} />
    ),
  );
}
