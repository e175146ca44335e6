import {feedbackBackoff, type Pace} from './feedbackBackoff';
import {type RatingQuestion, showRating} from './showRating';

interface PacedQuestion extends RatingQuestion {
  /** Names what the question is about; actions of one name are counted together. */
  action: string;
  pace?: Pace;
  /** Told by a screen that may have been left meanwhile: then it counts, but nobody is asked. */
  isOpen?: () => boolean;
  /** Hears "Attempt", too, when the seller is asked. */
  onEvent?: (event: string) => void;
}

/** A rating is not worth a message when the phone can't keep count. */
const ignoreFailure = () => undefined;

/**
 * After something went well: asks, every now and then, how the seller liked it. Ends when the seller is
 * through with it, or at once.
 */
export async function askForRating({
  action,
  pace,
  isOpen = () => true,
  onEvent,
  ...question
}: PacedQuestion): Promise<void> {
  const backoff = feedbackBackoff(action, pace);
  const isDue = await backoff.shouldAsk().catch(ignoreFailure);
  backoff.onAttempt().catch(ignoreFailure);
  if (!isDue || !isOpen()) return;
  onEvent?.('Attempt');
  await showRating({
    ...question,
    onEvent(event) {
      onEvent?.(event);
      const answered = event === 'Ignored' ? backoff.onIgnored() : backoff.onGiven();
      answered.catch(ignoreFailure);
    },
  });
}
