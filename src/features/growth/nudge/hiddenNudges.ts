import {asyncStore} from '@/platform/asyncStore';
import {readRecord} from '@/runtime/util';

const KEY = 'gt_monetisation_nudge';
const HIDING_TIME = 7 * 24 * 60 * 60 * 1000;

/** The ids of the nudges that are not to be shown now, each with the time at which it was hidden. */
async function readHidden() {
  // One that can't be read counts as none.
  const nudges = readRecord(await asyncStore.getItem(KEY).catch(() => null)) ?? {};
  return Object.entries(nudges).filter(([, since]) => Date.now() - Number(since) < HIDING_TIME);
}

/** Whichever seller of this phone has hidden them. */
export const getHiddenNudges = async () => (await readHidden()).map(([id]) => id);

export async function hideNudgeFor7Days(nudgeId: string): Promise<void> {
  const nudges = {...Object.fromEntries(await readHidden()), [nudgeId]: Date.now()};
  await asyncStore.setItem(KEY, JSON.stringify(nudges)).catch(() => {
    // Then the nudge comes back with the next start.
  });
}
