import {helperViewDrawerActions as drawer} from '@/ui/overlays';
import {feedbackBackoff, type Pace} from './feedbackBackoff';
import {type RatingQuestion, showRating} from './showRating';

interface PacedQuestion extends RatingQuestion {
  /** Names what the question is about; actions of one name are counted together. */
  action: string;
  pace?: Pace;
  /** What stands in the drawer may be about something else by now: it stays if nothing is to be asked. */
  leavesDrawer?: boolean;
  /** Told by a screen that may have been left meanwhile: then it counts, but nobody is asked. */
  isOpen?: () => boolean;
  /** Hears "Attempt", too, when the seller is asked. */
  onEvent?: (event: string) => void;
  /** The seller has answered, or is not asked this time. */
  onEnd?: () => void;
}

/** A rating is not worth a message when the phone can't keep count. */
const ignoreFailure = () => undefined;

/**
 * After something went well: asks, every now and then, how the seller liked it. Where nothing is to
 * be asked, the app's drawer shuts.
 */
export async function askForRating({
  action,
  pace,
  leavesDrawer = false,
  isOpen = () => true,
  onEvent,
  onEnd,
  ...question
}: PacedQuestion): Promise<void> {
  const backoff = feedbackBackoff(action, pace);
  const isDue = await backoff.shouldAsk().catch(ignoreFailure);
  backoff.onAttempt().catch(ignoreFailure);
  if (!isOpen()) return;
  if (!isDue) {
    if (!leavesDrawer) drawer.hide();
    onEnd?.();
    return;
  }
  onEvent?.('Attempt');
  showRating({
    ...question,
    onEnd,
    onEvent(event) {
      onEvent?.(event);
      const answered = event === 'Ignored' ? backoff.onIgnored() : backoff.onGiven();
      answered.catch(ignoreFailure);
    },
  });
}
