import {type RequestError} from './MakeRequest';

type IsOver = (error: unknown) => boolean;

/** Which change an error is about. */
const changes = new WeakMap<RequestError, string>();
const listeners = new Set<(isOver: IsOver) => void>();

/** A change goes out, maybe again: what went wrong with it before is over. Marks what comes of it. */
export function beginTry(id: string) {
  listeners.forEach(tell => tell(error => changes.get(error as RequestError) === id));
  return <Result extends {error?: RequestError}>(result: Result): Result => {
    if (!result.error) return result;
    const error = {...result.error};
    changes.set(error, id);
    return {...result, error};
  };
}

export const onNewTry = (tell: (isOver: IsOver) => void) => void listeners.add(tell);
