import {md5} from '@/platform/digests';
import {isRecord} from '@/runtime/util';

/** On an error, and on copies of it: which call it is about. Unreadable, as that may hold a password. */
const CALL = Symbol('call');

type IsAbout = (error: unknown) => boolean;

const listeners = new Set<(isAbout: IsAbout) => void>();

const withCall = (error: unknown, call: string) => {
  const mark = {[CALL]: md5(call)};
  if (error instanceof Error) return Object.assign(error, mark);
  return isRecord(error) ? {...error, ...mark} : error;
};

/** Asks for something, maybe again: what went wrong with it before is over. */
export async function trying<Result extends object>(
  /** The same for the same call. */
  call: string,
  ask: () => Promise<Result>,
): Promise<Result> {
  listeners.forEach(tell =>
    tell(error => isRecord(error) && CALL in error && error[CALL] === md5(call)),
  );
  try {
    const result = await ask();
    return 'error' in result ? {...result, error: withCall(result.error, call)} : result;
  } catch (error) {
    throw withCall(error, call);
  }
}

/** Hears of each try, and which errors are about the same. */
export const onNewTry = (tell: (isAbout: IsAbout) => void) => void listeners.add(tell);
