import {helperViewDrawerActions as drawer} from '@/ui/overlays';
import {FeatureRating} from './FeatureRating';
import {FeedbackBackoff} from './FeedbackBackoff';
import {onRatingsSelected} from './onRatingsSelected';

interface RatingQuestion {
  /** Names what the question is about; actions of one name are counted together. */
  action: string;
  message: string;
  /** What the seller did, as it stands beside a written feedback. */
  component: string;
  /** Hears "Attempt" when the seller is asked, then the number of stars or "Ignored". */
  onEvent?: (event: string) => void;
  /** The seller has answered, or is not asked this time. */
  onEnd: () => void;
}

/** A rating is not worth a message when the phone can't keep count. */
const ignoreFailure = () => undefined;

/**
 * After something went well: asks in the app's drawer, every now and then, how the seller liked it.
 * Where nothing is to be asked, the drawer shuts.
 */
export async function askForRating({
  action,
  message,
  component,
  onEvent,
  onEnd,
}: RatingQuestion): Promise<void> {
  const end = () => {
    drawer.hide();
    onEnd();
  };
  const isDue = await FeedbackBackoff.shouldAskfeedback(action).catch(ignoreFailure);
  FeedbackBackoff.onFeedbackAttempt(action).catch(ignoreFailure);
  if (!isDue) return end();

  const rate = (rating: number) => {
    onEvent?.(String(rating));
    FeedbackBackoff.onFeedbackGiven(action).catch(ignoreFailure);
    onRatingsSelected(rating, drawer.show, end, component);
  };
  const ignore = () => {
    onEvent?.('Ignored');
    FeedbackBackoff.onFeedbackIgnored(action).catch(ignoreFailure);
    end();
  };
  onEvent?.('Attempt');
  drawer.show(<FeatureRating message={message} onRatingsSelected={rate} closeDrawer={ignore} />);
}
