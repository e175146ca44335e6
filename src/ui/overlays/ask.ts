import {type ReactElement} from 'react';
import {type DrawerOptions} from './helperViewEvents';
import {helperViewDrawerActions as drawer} from './useHelperViews';

/**
 * A question in the shared drawer, in words and buttons of the caller's own. Undefined when the seller
 * leaves it, or something else takes its place:
 *
 *     const wanted = await ask<'save' | 'discard'>(answer => <SaveOrDiscard onPress={answer} />);
 */
export const ask = <Answer>(
  draw: (answer: (given?: Answer) => void) => ReactElement,
  options?: Pick<DrawerOptions, 'fills'>,
): Promise<Answer | undefined> =>
  new Promise(resolve => {
    const answer = (given?: Answer) => {
      resolve(given);
      drawer.hide();
    };
    drawer.show(draw(answer), {...options, onGone: () => resolve(undefined)});
  });
