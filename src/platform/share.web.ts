/*
 * Shares a text through the browser's own dialog, or copies it where there is none.
 */
import {copyToClipboard} from './clipboard';
import {type ShareOutcome} from './share';

export async function shareText(message: string): Promise<ShareOutcome> {
  if (!navigator.share) {
    await copyToClipboard(message);
    return 'copied';
  }
  try {
    await navigator.share({text: message});
    return 'shared';
  } catch (error) {
    // Browsers report a closed dialog as an AbortError; other failures go to the caller.
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
}
