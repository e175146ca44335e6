import {Fragment, type ReactElement} from 'react';
import {createStore} from '@/runtime/storage';

/** What the shared drawer puts to the seller. */
export interface Question {
  /** With a key of its own: the same question twice must not begin with the first one's answers. */
  content: ReactElement;
  fills?: boolean;
  /** The seller closes it, or is led elsewhere. */
  leave: () => void;
}

/** The first one shows, the others wait for it to end. */
export const questions = createStore<readonly Question[]>([]);

let count = 0;

/**
 * A question in the shared drawer, in words and buttons of the caller's own. Undefined when the seller
 * leaves it, in whatever way:
 *
 *     const wanted = await ask<'save' | 'discard'>(answer => <SaveOrDiscard onPress={answer} />);
 *
 * With `fills` it takes the whole screen, and keeps clear of its edges by itself.
 */
export const ask = <Answer,>(
  draw: (answer: (given?: Answer) => void) => ReactElement,
  {fills}: Pick<Question, 'fills'> = {},
): Promise<Answer | undefined> =>
  new Promise(resolve => {
    const answer = (given?: Answer) => {
      // First of all: what the caller asks next then takes this one's place in the open drawer.
      resolve(given);
      questions.setState(list => list.filter(other => other !== question), true);
    };
    const question: Question = {
      content: <Fragment key={++count}>{draw(answer)}</Fragment>,
      fills,
      leave: () => answer(),
    };
    questions.setState(list => [...list, question], true);
  });
