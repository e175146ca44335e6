/** What sellers change and screens show. */
export type RecordKind =
  | 'ads'
  | 'approvals'
  | 'claims'
  | 'drafts'
  | 'growthPlans'
  | 'listings'
  | 'notifications'
  | 'offers'
  | 'orders'
  | 'questions'
  | 'rewards'
  | 'tickets';

/** Changes so far, and which of them was the newest to each kind of record, and to all of them. */
let count = 0;
const newest = new Map<RecordKind, number>();
let newestToAll = 0;

/** A server's clock may be as far behind the phone's, in milliseconds: there the old day still lasts. */
const BEHIND = 10_000;
export const marketTime = () => Date.now() - BEHIND;

/**
 * Another one after each change to records of these kinds; null stands for all. A new day changes them
 * all: what the marketplace said of today was said of yesterday.
 */
export function stateOf(kinds: readonly RecordKind[] | null): string {
  const change = kinds ? Math.max(newestToAll, ...kinds.map(kind => newest.get(kind) ?? 0)) : count;
  return `${new Date(marketTime()).toDateString()}/${change}`;
}

let settling = 0;
const listeners = new Set<() => void>();

export function onChange(tell: () => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

const tellAll = () => settling || listeners.forEach(tell => tell());
// Whoever waits for the change goes first, and may lead to another screen.
const tellSoon = () => setTimeout(tellAll);

/** Does something that changes records of these kinds, or may have: a call without an answer counts, too. */
export async function whileChanging<Result>(
  kinds: readonly RecordKind[],
  act: () => Promise<Result>,
): Promise<Result> {
  try {
    return await act();
  } finally {
    if (kinds.length) {
      count++;
      kinds.forEach(kind => newest.set(kind, count));
      tellSoon();
    }
  }
}

/** The seller wants all that is shown to be asked for again. */
export function renewAll(): void {
  newestToAll = ++count;
  tellAll();
}

/** No list is renewed while cards slide out of it. */
export async function whileSettling(act: () => Promise<void>): Promise<void> {
  settling++;
  try {
    await act();
  } finally {
    settling--;
    tellSoon();
  }
}
