import {shareText} from '@/platform/share';
import {type PageTracker} from '@/runtime/analytics';
import {showToast} from '@/ui/overlays';

/** Hands the product's link to the phone's other apps. */
export async function shareProduct(link: string, tracker: PageTracker): Promise<void> {
  const share = tracker.target('Options_Shares');
  share.click();
  try {
    const outcome = await shareText(link);
    if (outcome === 'dismissed') return tracker.target('Options_Shares_Dismiss').click();
    share.click();
    if (outcome === 'copied') showToast('Link copied');
  } catch {
    // Nothing on the phone takes a link.
  }
}
