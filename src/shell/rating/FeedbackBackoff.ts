import {asyncStore} from '@/platform/asyncStore';
import {isRecord, parseJson} from '@/runtime/util';

interface Attempts {
  /** What the seller did since the last question was waved off. */
  currentAttempts: number;
  /** How much of it there must be before the next question. */
  waitAttempts: number;
  feedBackGiven: boolean;
}

const first: Attempts = {currentAttempts: 0, waitAttempts: 2, feedBackGiven: false};

const keyOf = (action: string) => `FEEDBACK_${action}`;

async function read(action: string): Promise<Attempts | undefined> {
  const kept = parseJson((await asyncStore.getItem(keyOf(action))) ?? '', undefined);
  return isRecord(kept) ? {...first, ...kept} : undefined;
}

const write = (action: string, attempts: Attempts) =>
  asyncStore.setItem(keyOf(action), JSON.stringify(attempts));

/**
 * Paces the questions for a rating, by the names of the actions that they are about: they come ever
 * more rarely to a seller who waves them off, and never again after a rating.
 */
export const FeedbackBackoff = {
  async shouldAskfeedback(action: string): Promise<boolean> {
    const kept = await read(action);
    return !!kept && !kept.feedBackGiven && kept.currentAttempts >= kept.waitAttempts;
  },
  async onFeedbackAttempt(action: string): Promise<void> {
    const kept = (await read(action)) ?? first;
    await write(action, {...kept, currentAttempts: kept.currentAttempts + 1});
  },
  async onFeedbackIgnored(action: string): Promise<void> {
    const kept = await read(action);
    const next = kept && {...kept, waitAttempts: kept.waitAttempts * 2, currentAttempts: 0};
    await write(action, next ?? first);
  },
  async onFeedbackGiven(action: string): Promise<void> {
    await write(action, {...((await read(action)) ?? first), feedBackGiven: true});
  },
};
