import {getSessionNumber} from './createStore';

/**
 * Waits for something as long as the session lasts. After a logout nothing follows any more: the next
 * seller neither sees nor hears what came of it. `drop` is told what came late.
 */
export async function withinSession<Value>(
  work: Promise<Value>,
  drop?: (late: Value) => unknown,
): Promise<Value> {
  const session = getSessionNumber();
  const isOver = () => getSessionNumber() !== session;
  try {
    const value = await work;
    if (isOver()) await drop?.(value);
    return value;
  } finally {
    if (isOver()) await new Promise(() => {});
  }
}
