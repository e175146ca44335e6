import {type NavigationAction} from '@react-navigation/native';

type Report = () => void;

/** Of the press that is just being followed. */
let pressed: Report | undefined;
const heldUp = new WeakMap<NavigationAction, Report>();

/** Reports a way out once it is taken: half-written work may hold it up before. */
export function reportOnceTaken<Result>(report: Report, leave: () => Result): Result {
  pressed = report;
  const result = leave();
  pressed?.();
  pressed = undefined;
  return result;
}

export function holdUp(way: NavigationAction): void {
  if (pressed) heldUp.set(way, pressed);
  pressed = undefined;
}

/** A way that was held up is taken after all. */
export const reportTaken = (way: NavigationAction): void => heldUp.get(way)?.();
