import {asyncStore} from '@/platform/asyncStore';
import {readRecord} from '@/runtime/util';

interface Attempts {
  /** What the seller did since the last question was waved off. */
  currentAttempts: number;
  /** How much of it there must be before the next question. */
  waitAttempts: number;
  feedBackGiven: boolean;
}

/** How often a seller is asked. */
export interface Pace {
  /** Before the names of the actions, where the phone keeps count. */
  prefix: string;
  /** After a question that was waved off. */
  nextWait: (wait: number) => number;
  /** Who would wait longer is never asked again. */
  longestWait: number;
}

export const usualPace: Pace = {
  prefix: 'FEEDBACK_',
  nextWait: wait => wait * 2,
  longestWait: Infinity,
};

const first: Attempts = {currentAttempts: 0, waitAttempts: 2, feedBackGiven: false};

/**
 * Paces the questions for a rating, by the names of the actions that they are about: they come ever
 * more rarely to a seller who waves them off, and never again after a rating.
 */
export function feedbackBackoff(action: string, {prefix, nextWait, longestWait} = usualPace) {
  const key = prefix + action;
  const read = async (): Promise<Attempts | undefined> => {
    const kept = readRecord(await asyncStore.getItem(key));
    return kept && {...first, ...kept};
  };
  const write = (attempts: Attempts) => asyncStore.setItem(key, JSON.stringify(attempts));

  return {
    async shouldAsk(): Promise<boolean> {
      const kept = await read();
      if (!kept || kept.feedBackGiven || kept.waitAttempts > longestWait) return false;
      return kept.currentAttempts >= kept.waitAttempts;
    },
    async onAttempt(): Promise<void> {
      const kept = (await read()) ?? first;
      await write({...kept, currentAttempts: kept.currentAttempts + 1});
    },
    async onIgnored(): Promise<void> {
      const kept = await read();
      const waitAttempts = kept ? nextWait(kept.waitAttempts) : first.waitAttempts;
      await write({...first, ...kept, waitAttempts, currentAttempts: 0});
    },
    async onGiven(): Promise<void> {
      await write({...((await read()) ?? first), feedBackGiven: true});
    },
  };
}
