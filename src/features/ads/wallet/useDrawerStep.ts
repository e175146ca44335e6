import {useRef, useState} from 'react';

/** What the drawer for adding money shows. */
export type Step =
  | {name: 'amount'; amount?: number}
  | {name: 'cod'; amount: number; problem?: string}
  | {name: 'bank'; amount: number; waitingFor?: string; problem?: string; canRetry?: boolean}
  | {name: 'paid'; amount: number};

/** How long the seller reads what became of a payment. */
const READING_TIME = 3000;

/** The drawer's step, null while it is closed. Each is a record of its own: the seller may close it and begin anew. */
export function useDrawerStep(first: Step | null) {
  const [step, setStep] = useState(first);
  // An answer may come before the step that waits for it has been drawn.
  const latest = useRef(first);
  const show = (next: Step | null) => {
    latest.current = next;
    setStep(next);
  };
  const isShown = (asked: Step) => latest.current === asked;
  return {
    step,
    show,
    isShown,
    getStep: () => latest.current,
    /** Goes on by itself, unless the seller has gone on to something else by then. */
    showForAWhile(read: Step, goOn: () => void) {
      show(read);
      setTimeout(() => isShown(read) && goOn(), READING_TIME);
    },
  };
}
