export interface Outcome {
  passed: number;
  failed: number;
}

const AT_ONCE = 4;

/** Runs a test for each item, a few at once. */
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

  await Promise.all(Array.from({length: AT_ONCE}, runNext));
  return outcome;
}
