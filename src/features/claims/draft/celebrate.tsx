import {askToRateApp} from '@/shell/rating';
import {ask} from '@/ui/overlays';
import {ftueStorage} from '@/ui/tutorial';
import {ClaimSuccessDrawer} from './drawers';

const RATED = 'tvg-rating';

/** Tells that the claim is filed. Until the seller has rated that once, it asks how it went. */
export async function celebrate(orderId: string): Promise<void> {
  const asksForRating = await ftueStorage.isFTUE(RATED).catch(() => false);
  const stars = await ask<number>(answer => (
    <ClaimSuccessDrawer orderId={orderId} asksForRating={asksForRating} onEnd={answer} />
  ));
  if (!stars) return;
  ftueStorage.completeFTUE(RATED).catch(() => {});
  if (stars > 3) await askToRateApp('TVG');
}
