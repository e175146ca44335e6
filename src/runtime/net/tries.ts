const listeners = new Set<(id: string) => void>();

/** What was answered in this very moment. */
let answered: string | undefined;

/**
 * Asks for something, maybe again: what went wrong with it before is over. What is asked for in the very moment
 * of its answer is no new try: the app does that, not the seller.
 */
export async function trying<Result>(id: string, ask: () => Promise<Result>): Promise<Result> {
  if (id !== answered) listeners.forEach(tell => tell(id));
  try {
    return await ask();
  } finally {
    answered = id;
    setTimeout(() => (answered = undefined));
  }
}

export const onNewTry = (tell: (id: string) => void) => void listeners.add(tell);

/** A failure that is told now is about this, so that no screen has to say what it is about. */
export const justAnswered = () => answered;
