import {shareText} from '@/platform/share';
import {showToast} from '@/ui/overlays';
import {targets, tracker} from './targets';

/** Hands the product's link to the phone's other apps. */
export async function shareLink(link: string): Promise<void> {
  const share = tracker.target(targets.SHARE);
  share.click();
  try {
    const outcome = await shareText(link);
    if (outcome === 'dismissed') return tracker.target(targets.SHARE_DISMISS).click();
    share.click();
    if (outcome === 'copied') showToast('Link copied');
  } catch {
    // Nothing on the phone takes a link.
  }
}
