import {UnreadableFile} from '@/platform/uploads';
import {failedCall} from '@/runtime/net';

/** In milliseconds. After its last sign of progress the phone may still be sending what it holds. */
export const LONGEST_SILENCE = 25_000;

/**
 * Waits for a file on its way, however large it is. Ended by its `signal` once nothing was heard of it for
 * too long; phones by themselves would wait for minutes, or for ever.
 */
export async function whileHeard<Result>(
  begin: (signal: AbortSignal, hear: () => void) => Promise<Result>,
  longestSilence = LONGEST_SILENCE,
): Promise<Result> {
  const line = new AbortController();
  const listen = () => setTimeout(() => line.abort(), longestSilence);
  let silence = listen();
  const hear = () => {
    clearTimeout(silence);
    silence = listen();
  };
  try {
    return await begin(line.signal, hear);
  } catch (cause) {
    if (cause instanceof UnreadableFile) throw cause;
    throw failedCall(line.signal.aborted ? 'too slow' : 'lost');
  } finally {
    clearTimeout(silence);
  }
}
