/** Whether the store's version is the higher one; where they aren't numbers, whether it differs. */
export function isNewer(inStore: string, installed: string): boolean {
  const theirs = inStore.split('.').map(Number);
  const ours = installed.split('.').map(Number);
  if ([...theirs, ...ours].some(Number.isNaN)) return inStore !== installed;
  const length = Math.max(theirs.length, ours.length);
  for (let place = 0; place < length; place++) {
    const difference = (theirs[place] ?? 0) - (ours[place] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}
