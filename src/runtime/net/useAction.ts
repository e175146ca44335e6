import {useRef, useState} from 'react';

/**
 * Something that must not be done twice by a second tap, such as dispatching an order:
 *
 *     const {busy, run} = useAction(dispatch);
 *     const result = await run(shipmentId);
 *     if (result) showToast(result.error ? 'Something went wrong!' : 'Dispatched');
 *
 * `run` resolves with the result of its own call, and with nothing when an earlier one still runs.
 */
export function useAction<Args extends unknown[], Result>(
  request: (...args: Args) => Promise<Result>,
): {busy: boolean; run: (...args: Args) => Promise<Result | undefined>} {
  const [busy, setBusy] = useState(false);
  // A second tap may come before the first has been drawn.
  const isRunning = useRef(false);

  const run = async (...args: Args) => {
    if (isRunning.current) return undefined;
    isRunning.current = true;
    setBusy(true);
    try {
      return await request(...args);
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return {busy, run};
}
