/**
 * Runs `act` one at a time. What is asked for meanwhile is done by one more run, and ends with it: so a
 * slow answer is not given up for a newer one that may come no sooner.
 */
export function oneAtATime(act: () => unknown): () => Promise<void> {
  let isWanted = false;
  let running: Promise<void> | undefined;
  const run = async () => {
    try {
      while (isWanted) {
        isWanted = false;
        await act();
      }
    } finally {
      running = undefined;
    }
  };
  return () => {
    isWanted = true;
    return (running ??= run());
  };
}
