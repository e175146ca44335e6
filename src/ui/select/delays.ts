/** A function that runs later than it is called, with the latest arguments. */
export interface Delayed<Args extends unknown[]> {
  (...args: Args): void;
  cancel(): void;
}

/** Runs once per wait at most: the first call starts the wait, the latest arguments end it. */
export function Throttle<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait = 200,
): Delayed<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latest: Args;
  const throttled = (...args: Args) => {
    latest = args;
    timer ??= setTimeout(() => {
      timer = undefined;
      run(...latest);
    }, wait);
  };
  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  return Object.assign(throttled, {cancel});
}

/** Runs once the calls have paused for the wait. */
export function Debounce<Args extends unknown[]>(
  run: (...args: Args) => void,
  wait = 200,
): Delayed<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const cancel = () => clearTimeout(timer);
  const debounced = (...args: Args) => {
    cancel();
    timer = setTimeout(() => run(...args), wait);
  };
  return Object.assign(debounced, {cancel});
}
