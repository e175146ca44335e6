import {helperViewDrawerActions as drawer} from '@/ui/overlays';
import {FeatureRating} from './FeatureRating';
import {onRatingsSelected} from './onRatingsSelected';

export interface RatingQuestion {
  message: string;
  /** What the seller did, as it stands beside a written feedback. */
  component: string;
  /** Gathers what is written; that of the listings when not given. */
  category?: string;
  /** Hears the number of stars, or "Ignored". */
  onEvent?: (event: string) => void;
  /** The seller is through with it. */
  onEnd?: () => void;
}

/** Asks in the app's drawer how the seller likes a feature, and for more where that is worth it. */
export function showRating({message, component, category, onEvent, onEnd}: RatingQuestion): void {
  const end = () => {
    drawer.hide();
    onEnd?.();
  };
  drawer.show(
    <FeatureRating
      message={message}
      onRatingsSelected={rating => {
        onEvent?.(String(rating));
        onRatingsSelected(rating, drawer.show, end, component, category);
      }}
      closeDrawer={() => {
        onEvent?.('Ignored');
        end();
      }}
    />,
  );
}
