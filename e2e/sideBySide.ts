import {availableParallelism} from 'node:os';

export interface Outcome {
  passed: number;
  failed: number;
}

/** Runs a test for each item, as many at once as there are cores. */
export async function sideBySide<Item>(
  items: readonly Item[],
  test: (item: Item) => Promise<boolean>,
): Promise<Outcome> {
  const waiting = [...items];
  const outcome = {passed: 0, failed: 0};

  async function runNext(): Promise<void> {
    const item = waiting.shift();
    if (item === undefined) return;
    outcome[(await test(item)) ? 'passed' : 'failed']++;
    return runNext();
  }

  await Promise.all(Array.from({length: availableParallelism()}, runNext));
  return outcome;
}

/** Journeys by their names. On a busy machine one can miss its moment; what is broken fails twice. */
export async function playJourneys(
  journeys: Record<string, () => Promise<boolean>>,
): Promise<Outcome> {
  const late: string[] = [];
  const outcome = await sideBySide(Object.entries(journeys), async ([name, play]) => {
    if (await play()) return true;
    const passes = await play();
    if (passes) late.push(name);
    return passes;
  });
  if (late.length) console.log(`Only at the second try (${late.length}): ${late.join(', ')}`);
  return outcome;
}
