import {isRecord} from '@/runtime/util';

/** On an error: which call it is about. Copies of the error keep it, and no log or event shows it. */
const CALL = Symbol('call');

const listeners = new Set<(call: string) => void>();

const withCall = (error: unknown, call: string) => {
  if (error instanceof Error) return Object.assign(error, {[CALL]: call});
  return isRecord(error) ? {...error, [CALL]: call} : error;
};

/** Asks for something, maybe again: what went wrong with it before is over. */
export async function trying<Result extends object>(
  /** The same for the same call. */
  call: string,
  ask: () => Promise<Result>,
): Promise<Result> {
  listeners.forEach(tell => tell(call));
  try {
    const result = await ask();
    return 'error' in result ? {...result, error: withCall(result.error, call)} : result;
  } catch (error) {
    throw withCall(error, call);
  }
}

export const onNewTry = (tell: (call: string) => void) => void listeners.add(tell);

/** What an error is about, for `onNewTry`. */
export const callOf = (error: unknown): unknown => (error as {[CALL]?: string} | null)?.[CALL];
