/**
 * How far back leads from a screen that can be opened by a link. Those of the selection insights lay the
 * listings' home beneath it, which the seller did not come from.
 */
export const stepsBack = (sourceid?: string) => (sourceid === 'SELECTION_INSIGHTS_UI' ? 2 : 1);
