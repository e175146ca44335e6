import {navigationRef} from './navigationRef';

/** Resolves with true when the seller gives up what is written. */
type Question = () => boolean | Promise<boolean>;

let question: Question | undefined;

/** Asks before a link, such as a notification's, closes a screen with something written on it. */
export function guardFromLinks(ask: Question): () => void {
  question = ask;
  return () => {
    if (question === ask) question = undefined;
  };
}

/** Goes on at once where nothing written is lost. */
export function followUnlessKept(route: string | undefined, follow: () => void): void {
  const root = question && navigationRef.getRootState();
  if (!question || !root) return follow();
  // A link returns to a route that is open, and closes what lies above. A drawer's lie side by side.
  const closing = root.type === 'drawer' ? [root.routes[root.index]] : root.routes;
  if (!closing.some(({name}) => name === route)) return follow();
  void Promise.resolve(question()).then(isGivenUp => isGivenUp && follow());
}
