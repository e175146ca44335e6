import {asyncStore} from '@/platform/asyncStore';
import {readRecord} from '@/runtime/util';

const KEY = 'gt_monetisation_nudge';
const HIDING_TIME = 7 * 24 * 60 * 60 * 1000;

/** When each nudge was hidden, by its id, and `sellerId`. One that can't be read counts as none. */
const readNudges = async () => readRecord(await asyncStore.getItem(KEY).catch(() => null)) ?? {};

const write = (record: object) =>
  asyncStore.setItem(KEY, JSON.stringify(record)).catch(() => {
    // Then the nudge comes back with the next start.
  });

/** The nudges that are not to be shown now, whichever seller of this phone has hidden them. */
export async function getHiddenNudges(sellerId: string): Promise<string[]> {
  const {sellerId: _writer, ...nudges} = await readNudges();
  const entries = Object.entries(nudges);
  if (entries.length === 0) return [];
  const hidden = entries.filter(([, since]) => Date.now() - Number(since) < HIDING_TIME);
  void write({sellerId, ...Object.fromEntries(hidden)});
  return hidden.map(([id]) => id);
}

export async function hideNudgeFor7Days(nudgeId: string, sellerId: string): Promise<void> {
  await write({sellerId, ...(await readNudges()), [nudgeId]: Date.now()});
}
