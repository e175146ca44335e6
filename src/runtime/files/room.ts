import {hasRoomFor} from '@/platform/device';
import {RequestFailure} from '@/runtime/net';
import {ONE_MB} from './attachments';

export const NO_ROOM = 'Your phone has no room left. Please make some and try again.';

/** No document is fetched for a full phone: what fails to be kept would be taken for lost, and fetched again. */
export function needRoom(): void {
  if (!hasRoomFor(ONE_MB)) throw new RequestFailure(NO_ROOM);
}

/** What the seller reads of a download that failed: the screen's own words, unless the phone is full. */
export const downloadProblem = (error: unknown, words: string): string =>
  error instanceof RequestFailure && error.message === NO_ROOM ? NO_ROOM : words;
