/** A screen that never rests, as one with a moving picture, still gets on. */
const PATIENCE = 500;

/** Resolves once running interactions and animations leave the script thread free. */
export const afterInteractions = (): Promise<void> =>
  new Promise(resolve => {
    if (typeof requestIdleCallback === 'function') {
      requestIdleCallback(() => resolve(), {timeout: PATIENCE});
    } else setTimeout(resolve, 0);
  });
