/**
 * "The latest call wins": an answer counts only while no newer call has begun.
 *
 * Calls are numbered, not timed: two calls of one effect pass share a millisecond.
 */
export interface LatestCall {
  begin(): number;
  isCurrent(ticket: number): boolean;
  /** No call under way counts any more. */
  cancel(): void;
}

export function latestCall(): LatestCall {
  let current = 0;
  return {
    begin: () => ++current,
    isCurrent: ticket => ticket === current,
    cancel: () => void ++current,
  };
}
