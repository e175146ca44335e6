import {ask} from '@/ui/overlays';
import {FeatureRating} from './FeatureRating';
import {OrvantaFeedback} from './OrvantaFeedback';
import {OrvantaRating} from './OrvantaRating';

export interface RatingQuestion {
  message: string;
  /** What the seller did, as it stands beside a written feedback. */
  component: string;
  /** Gathers what is written; that of the listings when not given. */
  category?: string;
  /** Hears the number of stars, or "Ignored". */
  onEvent?: (event: string) => void;
}

export const askToRateApp = (category: string) =>
  ask<void>(close => <OrvantaRating category={category} onEnd={close} />);

/**
 * Asks how the seller likes a feature, then happy sellers to rate the app, and all others for the reason.
 * Ends when the seller is through with it.
 */
export async function showRating({
  message,
  component,
  // Most features' ratings are gathered under the one that asked first.
  category = 'LISTINGS_20_1',
  onEvent,
}: RatingQuestion): Promise<void> {
  const rating = await ask<number>(answer => <FeatureRating message={message} onEnd={answer} />);
  onEvent?.(rating === undefined ? 'Ignored' : String(rating));
  if (rating === undefined) return;
  if (rating > 3) return askToRateApp(category);
  await ask<void>(close => <OrvantaFeedback {...{category, component, rating}} onEnd={close} />);
}
